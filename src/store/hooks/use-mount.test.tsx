/*
 * Renders the hook with one function, then with another, to show that a later one is neither run
 * nor makes the first clean up before unmount.
 */
import {renderHook} from '@testing-library/react-native';
import {useMount} from '@/store/hooks/use-mount';

test('only the first function runs, once, and what it returns runs at the end', () => {
  const calls: string[] = [];
  const announce = (name: string) => () => {
    calls.push(`${name} starts`);
    return () => {
      calls.push(`${name} ends`);
    };
  };
  const {rerender, unmount} = renderHook(
    ({name}: {name: string}) => useMount(announce(name)),
    {
      initialProps: {name: 'first'},
    },
  );
  rerender({name: 'second'});
  expect(calls).toEqual(['first starts']);
  unmount();
  expect(calls).toEqual(['first starts', 'first ends']);
});

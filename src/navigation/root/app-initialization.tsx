import {type ReactNode, useState} from 'react';
import {MessagePage} from '@/navigation/root/message-page';
import {useAppDispatch, useAppSelector, useMount} from '@/store/hooks';
import {startMigrationMMKVStorage} from '@/store/wallet/storage-migration';

/**
 * Holds the app back until the state of earlier versions has been moved to today's storage, so
 * that nothing runs on a state that isn't whole.
 */
export const AppInitialization = ({children}: {children: ReactNode}) => {
  const dispatch = useAppDispatch();
  const isMoved = useAppSelector(({APP}) => APP.migrationMMKVStorageComplete);
  const [wasTried, setWasTried] = useState(false);

  const move = async () => {
    setWasTried(false);
    // Ends when nothing is left to move or the move failed. After a move the app starts again.
    await dispatch(startMigrationMMKVStorage());
    setWasTried(true);
  };
  useMount(() => {
    if (!isMoved) void move();
  });

  if (isMoved) return children;
  if (!wasTried) return null;
  return (
    <MessagePage
      title="Your data isn't ready yet"
      text="Nexora could not move it to its new place on this phone. Nothing was lost."
      button="Try again"
      onPress={move}
    />
  );
};

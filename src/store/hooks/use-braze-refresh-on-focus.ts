import {useFocusEffect} from '@react-navigation/native';
import {useMemo} from 'react';
import {requestBrazeContentRefresh} from '@/store/app/braze-content';
import {useAppDispatch} from '@/store/hooks/use-app-dispatch';
import {throttle} from '@/utils/throttle';

/** Asks for fresh content cards when the screen comes into focus, at most every 10 seconds. */
export const useBrazeRefreshOnFocus = () => {
  const dispatch = useAppDispatch();
  const refresh = useMemo(
    () => throttle(() => void dispatch(requestBrazeContentRefresh()), 10_000),
    [dispatch],
  );
  useFocusEffect(refresh);
};

export default useBrazeRefreshOnFocus;

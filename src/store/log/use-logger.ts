import {useState} from 'react';
import {bindActionCreators} from 'redux';
import {useAppDispatch} from '@/store/hooks/use-app-dispatch';
import {LogActions} from '@/store/log/actions';

const {clear, debug, info, warn, error} = LogActions;

/** A logger for screens: the same object on every render. */
export const useLogger = () => {
  const dispatch = useAppDispatch();
  const [logger] = useState(() =>
    bindActionCreators({clear, debug, info, warn, error}, dispatch),
  );
  return logger;
};

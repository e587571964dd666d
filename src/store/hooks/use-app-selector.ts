/*
 * Types useSelector with RootState, so selectors need no state annotation.
 */
import {useSelector} from 'react-redux';
import type {RootState} from '@/store/root-state';

export const useAppSelector = useSelector.withTypes<RootState>();

export default useAppSelector;

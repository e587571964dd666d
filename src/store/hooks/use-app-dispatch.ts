/*
 * Types useDispatch so that a dispatched effect gives back its own result.
 */
import {useDispatch} from 'react-redux';
import type {AppDispatch} from '@/store/effect';

export const useAppDispatch: () => AppDispatch = useDispatch.withTypes<AppDispatch>();

export default useAppDispatch;

/*
 * Gives components a dispatch whose type knows that requests return promises.
 */
import { useDispatch } from 'react-redux';
import type { AppDispatch } from './state';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

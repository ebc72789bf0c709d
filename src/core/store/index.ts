import { useDispatch, useSelector } from 'react-redux';
import { type AppDispatch, type RootState, setupStore } from './setupStore';

export { type AppDispatch, type RootState, setupStore };

export const store = setupStore();

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();

import { configureStore } from '@reduxjs/toolkit'
import { useDispatch, useSelector } from 'react-redux'
import { lendingStore } from './lendingSlice'

/** Lending's slice alone; screens read it in the app's store. */
export const store = configureStore({ reducer: { lending: lendingStore } })
export type RootState = ReturnType<typeof store.getState>

export const useAppSelector = useSelector.withTypes<RootState>()
export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>()

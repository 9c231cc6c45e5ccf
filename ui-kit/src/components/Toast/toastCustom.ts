/*
 * Shows a toast of a given kind; `type` follows the spread, so nothing in `options` can override
 * it.
 */
import { showToast, type ToastOptions } from './toastDisplay';

/**
 * Of the three kinds only a success draws a button.
 */
type PlainToastOptions = Omit<ToastOptions, 'buttonText' | 'onPressButton'>;

export const toastCustomSuccess = (options: ToastOptions) => showToast({ ...options, type: 'customSuccess' });
export const toastCustomError = (options: PlainToastOptions) =>
  showToast({ ...options, type: 'customError' });
export const toastCustomInfo = (options: PlainToastOptions) => showToast({ ...options, type: 'customInfo' });

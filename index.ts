import { openPhoneFrame } from '@/platform/window/phoneFrame';

// A window that only holds the frame loads nothing of the app.
if (!openPhoneFrame()) require('@/app/register');

/*
 * Registers the tests of tryTheApp for the app on Android.
 */
import { tryTheApp } from './tryTheApp';

describe('the app on Android', () => tryTheApp('android'));

/*
 * Runs the shared tests of the app with iOS as platform.
 */
import { tryTheApp } from './tryTheApp';

describe('the app on iOS', () => tryTheApp('ios'));

import { crashReporting } from '@/platform/services/crashReporting';
import { buildSettings } from './buildSettings';
import { Logger } from './logger';
import { Storage } from './storage';

beforeEach(() => {
  Logger.getLogData().length = 0;
});

describe('Logger', () => {
  it.each([
    ['debug', { console: 2, list: 2, reports: 0 }],
    ['qa', { console: 0, list: 2, reports: 1 }],
    ['qa-release', { console: 0, list: 0, reports: 1 }],
    ['release', { console: 0, list: 0, reports: 1 }],
    [undefined, { console: 0, list: 0, reports: 0 }],
  ])('writes where a build for %p wants it', (env, expected) => {
    jest.replaceProperty(buildSettings, 'ENV', env);
    const lines = [
      jest.spyOn(console, 'log').mockImplementation(),
      jest.spyOn(console, 'error').mockImplementation(),
    ];
    const report = jest.spyOn(crashReporting, 'recordError');
    Logger.log('Temporary device:', 'Kova');
    Logger.error('failed', new TypeError('no watch'));
    expect({
      console: lines.reduce((sum, line) => sum + line.mock.calls.length, 0),
      list: Logger.getLogData().length,
      reports: report.mock.calls.length,
    }).toEqual(expected);
  });

  it('writes a line with its time and everything it was given', () => {
    jest.replaceProperty(buildSettings, 'ENV', 'qa');
    Logger.log('sync', 2, { step: 1 }, undefined, new TypeError('no watch'));
    Logger.log('alone');
    Logger.log('');
    const time = String.raw`^\[\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d\] `;
    expect(Logger.getLogData()).toEqual([
      expect.stringMatching(`${time}sync 2 {"step":1}  TypeError: no watch$`),
      expect.stringMatching(`${time}alone $`),
    ]);
  });

  it('saves every tenth line, and then drops the oldest of too many', () => {
    jest.replaceProperty(buildSettings, 'ENV', 'qa');
    const save = jest.spyOn(Storage, 'persist');
    const writeUntilSaved = () => {
      save.mockClear();
      while (save.mock.calls.length === 0) Logger.log('line');
    };
    writeUntilSaved();
    Logger.getLogData().push(...Array(1005 - 9 - Logger.getLogData().length).fill('old'));
    writeUntilSaved();
    expect(Logger.getLogData()).toHaveLength(906);
    expect(save).toHaveBeenCalledWith('helpers-log-Logger-logData', Logger.getLogData());
  });
});

/*
 * Renders a child that throws and checks all that the boundary does about it: the line shown, the
 * error reported and the log saved.
 */
import { render, screen } from '@testing-library/react-native';
import { Logger } from '@/core/logger';
import { crashReporting } from '@/platform/services/crashReporting';
import { BrevanoErrorBoundary } from './BrevanoErrorBoundary';

const failure = new Error('no such store');

function Broken(): never {
  throw failure;
}

it('puts one line in place of an app that fails to draw, reports why and keeps the log', () => {
  // React writes errors caught while rendering to the console; this keeps the expected one out of
  // the test's output.
  jest.spyOn(console, 'error').mockImplementation();
  const report = jest.spyOn(crashReporting, 'recordError');
  const save = jest.spyOn(Logger, 'saveCache');
  render(
    <BrevanoErrorBoundary>
      <Broken />
    </BrevanoErrorBoundary>,
  );
  expect(screen.getByText('Um erro desconhecido ocorreu.')).toBeOnTheScreen();
  expect(report).toHaveBeenCalledWith(failure);
  expect(save).toHaveBeenCalled();
});

/*
 * Checks how far the tooltip's box shifts from its place over the touched point, and that without
 * a point nothing is drawn.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { pixelToDP } from '../../base';
import { SimpleChartTooltip } from './SimpleChartTooltip';

// A box 120 wide, in units of the design.
it.each([
  { x: 30, movesBy: 30 },
  { x: 60, movesBy: 0 },
  { x: 200, movesBy: 0 },
  { x: 300, movesBy: -24 },
])('keeps its box inside the chart when $x is touched', ({ x, movesBy }) => {
  // Half the box is 60. At 30 it lacks 30 on the left; at 300 its right end and the margin of 24
  // reach 384, 24 past the chart's 360.
  render(<SimpleChartTooltip x={pixelToDP(x)} y={100} width={120} height={52} />, { wrapper: KitProviders });
  const { left } = StyleSheet.flatten(screen.getByTestId('simple-chart-tooltip-box').props.style);
  expect(left).toBeCloseTo(pixelToDP(movesBy));
});

it('shows nothing while nothing is touched', () => {
  render(<SimpleChartTooltip y={100} width={120} height={52} />, { wrapper: KitProviders });
  expect(screen.toJSON()).toBeNull();
});

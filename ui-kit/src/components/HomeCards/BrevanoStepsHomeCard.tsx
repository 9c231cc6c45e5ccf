/*
 * Shows the step count over its goal, as a figure and as a bar with a single segment. `shareOf`
 * limits only the bar: 6000 of 5000 fills it with a share of 1, while the figure still reads 6000.
 */
import { kitAssets } from '../../assets';
import { BaseHomeCard, type HomeCardProps, TitleIcon } from '../../health/homeCards/BaseHomeCard';
import { HomeCardBar, HomeCardContent, HomeCardFigure } from '../../health/homeCards/homeCardParts';
import { shareOf } from '../../health/shareOf';
import { BrevanoProgressBar } from '../ProgressBar/BrevanoProgressBar';

/**
 * A goal of 0 or NaN is allowed and leaves the bar empty. The `percentage` handed to the bar is a
 * share from 0 to 1, so 2500 of 5000 gives 0.5.
 */
type BrevanoStepsHomeCardProps = HomeCardProps & { steps: number; todayStepGoal: number };

/** The day's steps against their goal. */
export const BrevanoStepsHomeCard = ({ steps, todayStepGoal, ...frame }: BrevanoStepsHomeCardProps) => (
  <BaseHomeCard
    {...frame}
    title="Passos"
    titleIcon={<TitleIcon source={kitAssets.general.iconGoalSteps} />}
    titleColor="primaryColor"
    summary={`${steps}, meta de ${todayStepGoal}`}
  >
    <HomeCardContent>
      <HomeCardFigure value={steps} unit={`/${todayStepGoal}`} gap={12} />
      <HomeCardBar>
        <BrevanoProgressBar
          backgroundBarColor="primaryColor"
          internalBars={[{ barColor: 'primaryColor', percentage: shareOf(steps, todayStepGoal) }]}
        />
      </HomeCardBar>
    </HomeCardContent>
  </BaseHomeCard>
);

/*
 * Lists the running plans as cards and asks for the training days of the one that is pressed. The
 * chosen type and the dialog's visibility are held here, and a single WeekdaysModal serves all the
 * cards. The dialog takes over from there: it asks for the plan and navigates, and reports back
 * only that it wants to be closed.
 */
import { useState } from 'react';
import { Text, useTheme } from 'ui-kit/base';
import { PlanType } from '@/bridge/codes';
import { ButtonCardInfo, StyledScrollView } from '@/components';
import { GreyText2 } from '@/components/screen/texts';
import { AVAILABLE_SPORT_PLANS } from '@/exercise/activityLists';
import { WeekdaysModal } from './WeekdaysModal';

/**
 * The cards stand in this order. All fields but `planType` are spread onto the card as props, so
 * their names must be those that ButtonCardInfo takes. The title comes from AVAILABLE_SPORT_PLANS,
 * which needs an entry for each type used here; reading NAME of an absent one would throw.
 */
const PLANS = [
  {
    planType: PlanType.Run3Km,
    durationWeek: '3 semanas',
    totalStarActive: 1,
    description:
      'Iniciantes que querem melhorar sua capacidade de corrida através da prática gradual de corridas de 3 km.',
  },
  {
    planType: PlanType.Run5Km,
    durationWeek: '5 semanas',
    totalStarActive: 2,
    description:
      'Atletas juniores que querem melhorar sua capacidade de corrida através da prática gradual de corridas de 5 km.',
  },
  {
    planType: PlanType.Run10Km,
    durationWeek: '7 semanas',
    totalStarActive: 3,
    description:
      'Atletas regulares que querem melhorar sua capacidade de corrida através da prática gradual de corridas de 10 km.',
  },
];

/** Offers the running plans to who has none. */
export function NewSportPlan() {
  // The first value only gives the hidden dialog a valid type; a press replaces it before the
  // dialog is seen.
  const [planType, setPlanType] = useState(PlanType.Run3Km);
  // Kept apart from the type, so closing the dialog leaves its plan as it was.
  const [isChoosingDays, setIsChoosingDays] = useState(false);
  return (
    <>
      <StyledScrollView paddingBottom={12} showsVerticalScrollIndicator={false}>
        <Text role="heading" style={useTheme().typography.h3}>
          Melhoria de desempenho de corrida
        </Text>
        <GreyText2 mt={8} mb={16}>
          Este programa usa a frequência cardíaca monitorada por dispositivos para ajustar a intensidade,
          melhorando a capacidade de corrida e a resistência cardiorrespiratória de forma segura.
        </GreyText2>
        {PLANS.map(({ planType, ...plan }) => (
          <ButtonCardInfo
            key={planType}
            {...plan}
            title={AVAILABLE_SPORT_PLANS[planType].NAME}
            durationDaysWeek="3 dias por semana"
            onPress={() => {
              // This is the card's own `planType`, which hides the state of the same name inside
              // the map. React applies both updates in one render, so the dialog doesn't open with
              // the plan chosen before.
              setPlanType(planType);
              setIsChoosingDays(true);
            }}
          />
        ))}
      </StyledScrollView>
      <WeekdaysModal
        planType={planType}
        isVisible={isChoosingDays}
        closeCallback={() => setIsChoosingDays(false)}
      />
    </>
  );
}

/*
 * Lets the user pick one of three sets of weekdays, then asks the backend for a plan made for
 * them. The dialog holds the choice and hands it to PreviewButton, which adds the start date and
 * the user's age and sends the request. If a plan comes back, the dialog closes and the SportsPlan
 * screen opens with the request that was made; if not, a toast tells so and the dialog stays open
 * for another try.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toastCustomError } from 'ui-kit';
import { dayjs, pixelToDP } from 'ui-kit/base';
import { navigation as icons } from '@/assetsV2/navigation';
import type { PlanType } from '@/bridge/codes';
import { BaseModal, CardWithRadioBtn, IconButton, useRequest } from '@/components';
import { useRunningSportsPlanContext, useUserContext } from '@/container';
import { PLAN_EXERCISE_TYPE, type SportPlanRequest } from '@/core/backend/SportPlan';
import { ageOf } from '@/core/loggedUser';
import { actionsOf } from '@/core/store';

/** The backend knows them by their place, counted from 1. */
const WEEKDAYS = ['Segunda, Quarta e Sexta', 'Terça, Quinta e Sábado', 'Domingo, Quarta e Sexta'];

/**
 * Takes the place of an age that can't be told from the birthday.
 */
const USUAL_AGE = 30;

type WeekdaysModalProps = { planType: PlanType; isVisible: boolean; closeCallback: () => void };

/** Asks on which days to train, and leads to the plan that the backend would make for them. */
export function WeekdaysModal({ planType, isVisible, closeCallback }: WeekdaysModalProps) {
  // Counted from 1 like the request, so the first set is selected at the start and there is always
  // a choice to send.
  const [trainingDays, setTrainingDays] = useState(1);
  return (
    <BaseModal
      isVisible={isVisible}
      closeCallback={closeCallback}
      title="Escolher dias de treino"
      paragraphs={['Escolha os melhores dias para iniciar seu plano de corrida.']}
      componentBelowFooter={<PreviewButton choice={{ planType, trainingDays }} onOpen={closeCallback} />}
    >
      <View role="radiogroup" style={styles.choices}>
        {WEEKDAYS.map((label, place) => (
          <CardWithRadioBtn
            key={label}
            label={label}
            selected={trainingDays === place + 1}
            onPress={() => setTrainingDays(place + 1)}
          />
        ))}
      </View>
    </BaseModal>
  );
}

/**
 * The part of the request that the user decides; the rest is filled in when it is sent.
 */
type Choice = Pick<SportPlanRequest, 'planType' | 'trainingDays'>;

/** Asks for the plan, and goes with its dialog: one that comes after that was closed isn't wanted any more. */
function PreviewButton({ choice, onOpen }: { choice: Choice; onOpen: () => void }) {
  const birthday = useUserContext(({ data }) => data.loggedUser.birthday);
  const { getSportPlanTemplateApi } = useRunningSportsPlanContext(actionsOf);
  const navigation = useNavigation();

  // The choice comes as an argument of `send`, so the request uses the one shown at the press.
  const template = useRequest(
    async (choice: Choice, left) => {
      // The plan starts on the day of the press, written as "YYYY-MM-DD". `??` replaces only a
      // null or undefined age, so an age of 0 would be sent as it is.
      const request = {
        exerciseType: PLAN_EXERCISE_TYPE,
        plannedStartDate: dayjs().format('YYYY-MM-DD'),
        ...choice,
        userAge: ageOf(birthday) ?? USUAL_AGE,
      };
      // The answer only tells whether there is a plan. What goes on is the request, so the next
      // screen is given exactly the values that were asked with; an empty answer goes on as it is
      // and ends in the toast.
      return (await getSportPlanTemplateApi(request, left)) && request;
    },
    {
      onAnswer(request) {
        if (!request) return toastCustomError({ title: 'Não foi possível montar o plano de corrida.' });
        // The dialog belongs to the screen below, so it is closed before the next one opens and
        // isn't there on the way back.
        onOpen();
        navigation.navigate('SportsPlan', { serviceAndWatchData: request });
      },
    },
  );

  return (
    <IconButton
      aria-label="Continuar"
      ImageSvg={icons.RightArrowVector}
      imageColor="fontIconBackgroundColor"
      loading={template.isBusy}
      onPress={() => template.send(choice)}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  choices: { gap: pixelToDP(16), marginTop: pixelToDP(16) },
  button: { alignSelf: 'flex-end' },
});

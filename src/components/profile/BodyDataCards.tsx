/*
 * Shows four cards for the values in `body`, and at most one dialog, chosen by the name of the
 * pressed card in `open`. Gender, the two numbers and the birthday have different dialogs, but
 * each hands its result to onChange as an object with a single field. No value is kept here, so a
 * card changes only when the parent passes a new body.
 */
import { useState } from 'react';
import { BrevanoCardWithButton, BrevanoDateTimePicker, BrevanoMainRow } from 'ui-kit';
import { dayjs } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import type { BodyData } from '@/core/loggedUser';
import { ChoiceModal } from '../dialogs/ChoiceModal';
import { BIRTHDAY_FORMAT } from './bodyDataOf';
import { NumberModal, type NumberQuestion } from './NumberModal';
import type { Range } from './nearestOffered';

/**
 * The value is what is stored and compared, the label what is read. They differ in the last entry,
 * where "Outro" is shown as "Não definido".
 */
const gendersList = [
  { label: 'Masculino', value: 'Masculino' },
  { label: 'Feminino', value: 'Feminino' },
  { label: 'Não definido', value: 'Outro' },
] as const;

/**
 * Rounds as well as formats: 72.46 with one decimal becomes "72.5" and then "72,5".
 */
const withComma = (number: number, decimals: number) => number.toFixed(decimals).replace('.', ',');

/**
 * For example, 175 becomes 1.75 and is shown as "1,75".
 */
const inMetres = (centimetres: number) => withComma(centimetres / 100, 2);

interface BodyDataCardsProps {
  body: BodyData;
  /** In kilograms. */
  weightRange: Range;
  names: { genderDialog: string; weightCard: string; heightCard: string };
  /** Told the one value that was saved in its dialog. */
  onChange: (change: BodyData) => void;
}

/** Gender, weight, height and birthday, each with its dialog. */
export function BodyDataCards({ body, weightRange, names, onChange }: BodyDataCardsProps) {
  const { gender, weight, height, birthday } = body;
  const [open, setOpen] = useState<keyof BodyData>();
  const close = () => setOpen(undefined);

  // A weight or height that is missing or 0 passes through `&&` as it is, and `text || undefined`
  // below turns it into no value at all, so no bare 0 reaches a card.
  const cards = [
    {
      name: 'gender',
      label: 'Gênero',
      icon: general.gender,
      text: gendersList.find(({ value }) => value === gender)?.label,
    },
    {
      name: 'weight',
      label: names.weightCard,
      icon: general.weight,
      text: weight && `${withComma(weight, 1)}kg`,
    },
    { name: 'height', label: names.heightCard, icon: general.height, text: height && `${inMetres(height)}m` },
    { name: 'birthday', label: 'Nascimento', icon: general.calendar, text: birthday },
  ] as const;

  // Gender and birthday have no entry, so looking them up gives undefined and keeps the
  // NumberModal hidden while their own dialogs are open.
  const questions: { [Name in keyof BodyData]: NumberQuestion } = {
    weight: {
      title: 'Peso',
      picker: {
        kind: 'ruler',
        label: 'kg',
        helpText: 'Arraste para a direita ou esquerda para configurar o peso',
        ...weightRange,
      },
      value: weight,
      onSave: (kilograms) => onChange({ weight: kilograms }),
    },
    height: {
      title: 'Altura',
      picker: {
        kind: 'ruler',
        label: 'm',
        helpText: 'Arraste para a direita ou esquerda para configurar a altura',
        formatLabel: inMetres,
        start: 66,
        end: 250,
        step: 1,
      },
      value: height,
      // The ruler works in whole centimetres from 66 to 250 and only its labels are in metres, so
      // the number needs no conversion before it is saved.
      onSave: (centimetres) => onChange({ height: centimetres }),
    },
  };

  return (
    <>
      {cards.map(({ name, label, icon, text }) => (
        <BrevanoMainRow key={name}>
          <BrevanoCardWithButton
            label={label}
            iconSource={icon}
            imageSize="normal"
            value={text || undefined}
            onPress={() => setOpen(name)}
          />
        </BrevanoMainRow>
      ))}
      <ChoiceModal<BodyData['gender']>
        isVisible={open === 'gender'}
        closeCallback={close}
        title={names.genderDialog}
        paragraph="Pedimos o seu gênero biológico somente para estimar com mais precisão o seu gasto energético diário."
        choices={gendersList}
        value={gender}
        keepsMark
        onSave={(chosen) => chosen && onChange({ gender: chosen })}
      />
      <NumberModal question={open && questions[open]} closeCallback={close} />
      <BrevanoDateTimePicker
        isVisible={open === 'birthday'}
        modeType="date"
        headerIOS="Nascimento"
        date={(birthday ? dayjs(birthday, BIRTHDAY_FORMAT) : dayjs()).toDate()}
        maximumDate={new Date()}
        onConfirm={(date) => {
          // Must be the format that `date` is parsed with above, or the picker would open on a
          // wrong day next time. Without a birthday it opens on today, which is also the latest
          // day allowed.
          onChange({ birthday: dayjs(date).format(BIRTHDAY_FORMAT) });
          close();
        }}
        onCancel={close}
      />
    </>
  );
}

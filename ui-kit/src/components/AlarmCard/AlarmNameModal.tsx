import { BrevanoChoiceModal, type ChoiceModalFrameProps } from '../ReadyModals/BrevanoChoiceModal';

/** A kind of alarm that the watch offers: its code on the watch, and what users call it. */
export type FixedAlarmTypeInfo = { type: number; name: string };

type AlarmNameModalProps = ChoiceModalFrameProps & {
  initialFixedAlarmType?: number;
  fixedAlarmTypeInfoList: FixedAlarmTypeInfo[];
  onChangeType?: (type: number) => void;
};

export const AlarmNameModal = ({
  initialFixedAlarmType,
  fixedAlarmTypeInfoList,
  onChangeType,
  ...frame
}: AlarmNameModalProps) => (
  <BrevanoChoiceModal
    {...frame}
    title="Nome do alarme"
    choices={fixedAlarmTypeInfoList.map(({ type, name }) => ({ label: name, value: type }))}
    value={initialFixedAlarmType}
    keepsMark
    onSave={(type) => {
      if (type !== undefined) onChangeType?.(type);
    }}
  />
);

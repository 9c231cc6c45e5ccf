import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { BrevanoMainTextInput } from '../Inputs/BrevanoMainTextInput';

type AlarmNameFieldProps = {
  initialName?: string;
  /** Called for what the user types only: showing an alarm gives it no name. */
  onChange?: (name: string) => void;
  icon?: ImageSourcePropType;
};

export function AlarmNameField({ initialName = '', onChange, icon }: AlarmNameFieldProps) {
  const [name, setName] = useState(initialName);
  return (
    <BrevanoMainTextInput
      input={name}
      onChange={(text) => {
        setName(text);
        onChange?.(text);
      }}
      placeholder="Nome"
      iconSource={icon}
      maxLength={24}
      showCounter="always"
    />
  );
}

/*
 * Shows the wheel pickers in their states: a long range of numbers, a time, a list of words, and a
 * wheel inside a dialog. The first two write what they report into state, and a text under each
 * repeats it, so that a turn can be seen to arrive. The dialog gets its visibility and a function
 * to close it from OpenableExample; its main button and its close callback both use that function.
 */
import { useState } from 'react';
import { Text, type Theme, useStyles } from '../../base';
import { Example, OpenableExample } from '../../gallery/Example';
import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
import { BrevanoSingleRangedWheelItemPicker } from './BrevanoSingleRangedWheelItemPicker';
import { BrevanoSingleRangedWheelPicker } from './BrevanoSingleRangedWheelPicker';
import { BrevanoTimeWheelPicker } from './BrevanoTimeWheelPicker';

export default function WheelPickerGallery() {
  const styles = useStyles(galleryStyles);
  // Undefined until the wheel reports, which it does with its first value too: 500 shows before
  // anyone turns it.
  const [calories, setCalories] = useState<number>();
  // Becomes "8 h 30 min" once both wheels have reported; the numbers come unpadded.
  const [time, setTime] = useState('');
  return (
    <>
      <Example name="BrevanoSingleRangedWheelPicker">
        <BrevanoSingleRangedWheelPicker
          label="Kcal"
          start={5}
          end={9999}
          step={5}
          initialPickerValue={500}
          setPicker={setCalories}
        />
        <Text testID="chosen-calories" style={styles.chosen}>
          {calories}
        </Text>
      </Example>
      <Example name="BrevanoTimeWheelPicker">
        <BrevanoTimeWheelPicker
          initialPickerValue={{ hour: 8, minute: 30 }}
          setPicker={({ hour, minute }) => setTime(`${hour} h ${minute} min`)}
        />
        <Text testID="chosen-time" style={styles.chosen}>
          {time}
        </Text>
      </Example>
      <Example name="BrevanoSingleRangedWheelItemPicker">
        <BrevanoSingleRangedWheelItemPicker
          items={['Nunca', 'Às vezes', 'Sempre']}
          initialPickerValue="Às vezes"
        />
      </Example>
      <OpenableExample name="In a dialog">
        {(isVisible, close) => (
          <BrevanoBaseModal
            isVisible={isVisible}
            closeCallback={close}
            title="Tempo de movimento"
            footerType="horizontal"
            primaryButtonLabel="Salvar"
            onPressPrimaryButton={close}
          >
            <BrevanoSingleRangedWheelPicker label="Horas" start={6} end={14} initialPickerValue={12} />
          </BrevanoBaseModal>
        )}
      </OpenableExample>
    </>
  );
}

const galleryStyles = ({ typography }: Theme) => ({ chosen: typography.text2 });

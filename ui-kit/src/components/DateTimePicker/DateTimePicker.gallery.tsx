/*
 * Opens the date and time dialog in each of its modes over one shared date. What is confirmed in
 * one example appears in the line at the top and is where the next dialog begins.
 */
import { useState } from 'react';
import { dayjs, Text, type Theme, useStyles } from '../../base';
import { OpenableExample } from '../../gallery/Example';
import { BrevanoDateTimePicker, type BrevanoDateTimePickerProps } from './BrevanoDateTimePicker';

/**
 * The empty entry shows the defaults: time wheels and no header. The maximum of Date ends its year
 * wheel at 2026, as long as the shared date isn't later.
 */
const EXAMPLES: Record<string, Partial<BrevanoDateTimePickerProps>> = {
  Time: {},
  'Time with a header': { headerIOS: 'Criar alarme' },
  Date: {
    modeType: 'date',
    headerIOS: 'Último ciclo',
    explanation: 'Quando começou a sua última menstruação?',
    maximumDate: new Date(2026, 11, 31),
  },
  'Date and time': { modeType: 'datetime', headerIOS: 'Início' },
};

export default function DateTimePickerGallery() {
  const styles = useStyles(galleryStyles);
  const [date, setDate] = useState(new Date(2026, 0, 31, 7, 5));
  return (
    <>
      <Text testID="chosen-date" style={styles.chosen}>
        {dayjs(date).format('DD/MM/YYYY HH:mm')}
      </Text>
      {Object.entries(EXAMPLES).map(([name, props]) => (
        <OpenableExample key={name} name={name}>
          {(isVisible, close) => (
            <BrevanoDateTimePicker
              {...props}
              isVisible={isVisible}
              date={date}
              onCancel={close}
              onConfirm={(confirmed) => {
                // Confirming only reports the date. The dialog stays open until isVisible turns
                // false, so the owner closes it.
                setDate(confirmed);
                close();
              }}
            />
          )}
        </OpenableExample>
      ))}
    </>
  );
}

const galleryStyles = ({ typography }: Theme) => ({ chosen: typography.text2 });

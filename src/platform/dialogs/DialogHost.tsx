/*
 * Draws a date wheel over the app for each open date question. The questions come from the list in
 * `openDialogs`, while the date being turned stays in the wheel's own state. Any way of closing
 * goes through `openDialogs.answer`, which takes the question off the list, and so the wheel off
 * the screen, before the asker hears of it.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import type { DateQuestion } from '../abilities';
import { midnight, noon } from './midnight';
import { openDialogs } from './openDialogs';
import { useOpenDialogs } from './useOpenDialogs';
import { useTapBeside } from './useTapBeside';

/** Place it once, above everything. Phones draw their alerts themselves; only the date wheel of iOS is left. */
export function DialogHost() {
  return useOpenDialogs().map(dialog => {
    if (dialog.kind !== 'date') return null;
    // The ID as key ties a wheel's state to its question. With the position as key, the next
    // question could take over the date of the one just closed.
    return <DateWheel key={dialog.id} question={dialog.question} onClose={date => openDialogs.answer(dialog, date)} />;
  });
}

/** Also at noon, as it is compared with what the wheel shows. */
const limit = (time?: number) => (time === undefined ? undefined : noon(time));

/**
 * Dates go in at noon and come out at midnight: a value of 24 August 1991, 00:00, is shown as
 * 12:00 of that day, and confirming it unturned answers 00:00 again. Without a value it opens on
 * today.
 */
function DateWheel({ question, onClose }: { question: DateQuestion; onClose: (date: number | undefined) => void }) {
  const [date, setDate] = useState(() => noon(question.value ?? Date.now()));
  const dismiss = () => onClose(undefined);
  // A tap beside the card 300 ms after opening does nothing, one after 500 ms dismisses. The
  // cancel button and `onRequestClose` don't wait.
  const tapBeside = useTapBeside(dismiss);
  return (
    <Modal transparent animationType="fade" onRequestClose={dismiss}>
      <View style={styles.veil}>
        <Pressable style={StyleSheet.absoluteFill} onPress={tapBeside} aria-hidden testID="outside" />
        <View style={styles.card} accessibilityViewIsModal>
          <DateTimePicker
            mode="date"
            display="spinner"
            locale="id-ID"
            value={date}
            minimumDate={limit(question.minimum)}
            maximumDate={limit(question.maximum)}
            onValueChange={(_event, chosen) => setDate(chosen)}
          />
          <View style={styles.buttons}>
            <WheelButton label={question.cancelLabel ?? 'Batal'} onPress={dismiss} />
            <WheelButton label={question.confirmLabel ?? 'Pilih'} onPress={() => onClose(midnight(date))} />
          </View>
        </View>
      </View>
    </Modal>
  );
}

const WheelButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.button}>
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

// They look like the app's own dialogs, which files of src/platform can't import.
const styles = StyleSheet.create({
  veil: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0,0,0,0.4)' },
  card: {
    padding: 16,
    paddingBottom: 32,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: '#fff',
  },
  buttons: { flexDirection: 'row', gap: 12 },
  button: {
    flex: 1,
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: '#0076c6',
  },
  label: { fontSize: 18, color: '#0076c6' },
});

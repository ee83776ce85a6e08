/*
 * Lays a question and a row of choices on the shared modal. It keeps no state: visible comes from
 * the caller, and a press runs the choice's action and nothing else, so that action has to close
 * the question.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../Button';
import { Modal } from '../Modal';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { legible } from '../theme/legible';
import { Sizes } from '../theme/sizes';

/**
 * The label is also the key of the button, so the labels within one question must differ.
 */
type Choice = { label: string; action?: () => void };

interface Props {
  visible?: boolean;
  /** A tap outside the card. */
  close?: () => void;
  /**
   * Shown in the card and also given to the modal as its label.
   */
  text: string;
  /** From left to right. */
  choices: Choice[];
}

/** A short question with two small buttons. */
export function QuestionModal({ visible, close, text, choices }: Props) {
  return (
    <Modal modalVisible={visible} modalClose={close} height="auto" modalStyle={styles.card} label={text}>
      <ScrollView style={styles.text}>
        <Text textLabel={text} textSize={Sizes.fnt_4} textFontAlign="center" />
      </ScrollView>
      <View style={styles.choices}>
        {choices.map(({ label, action }) => (
          <Button
            key={label}
            action={action}
            buttonColor={legible(Colors.BUTTON_PRIMARY)}
            buttonRounded={10}
            buttonStyle={styles.choice}
          >
            <Text textLabel={label} textSize={Sizes.fnt_4} textColor={Colors.WHITE} />
          </Button>
        ))}
      </View>
    </Modal>
  );
}

/**
 * The text does not grow, so a short question and its buttons stand together in the middle of the
 * card. A long one scrolls within the 90%.
 */
const styles = StyleSheet.create({
  card: { minHeight: 180, maxHeight: '90%', padding: 24, gap: 20, justifyContent: 'center' },
  text: { flexGrow: 0 },
  choices: { flexDirection: 'row', justifyContent: 'center', gap: 20 },
  choice: { minWidth: 76, paddingHorizontal: 12, justifyContent: 'center' },
});

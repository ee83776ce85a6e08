import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Figure, Panel, PanelLine, PanelRow } from '../../components/Panel';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { unbroken } from '../../components/unbroken';
import { t } from '../../i18n/t';
import { useKeyboardUp } from '../../platform/keys/useKeyboardUp';
import type { Costs } from './costs';

interface Props {
  costs?: Costs;
  /** How many instalments there are, where each is a month's. */
  times?: number;
  isAsking: boolean;
  /** Along with the form, as its first thing. */
  scrolls: boolean;
  onFigureLayout?: ViewProps['onLayout'];
}

/** What the borrower gets, what he pays back and when, and what being late costs. */
export function CostPanel({ costs, times, isAsking, scrolls, onFigureLayout }: Props) {
  const rhythm = [costs?.billingDay, times && t('loan_times', { count: times })].filter(Boolean).join(', ');
  // Figures take more lines than a "-". The place stays theirs while others are asked for, or the sliders would jump.
  const [height, setHeight] = useState(0);
  const received = costs?.received ?? '-';
  const isTyping = useKeyboardUp();
  // What is typed needs the room.
  if (isTyping && !scrolls) {
    return (
      <Panel>
        <PanelRow>
          <Text textLabel={t('DISBURSEMENT_VALUE')} kind="small" textStyle={styles.white} />
          <Text textLabel={unbroken(received)} kind="title" textStyle={styles.white} />
        </PanelRow>
      </Panel>
    );
  }
  return (
    <Panel scrolls={scrolls}>
      <View onLayout={onFigureLayout}>
        <Figure large label={t('DISBURSEMENT_VALUE')} value={received} />
      </View>
      <PanelLine />
      <View
        style={{ minHeight: height }}
        onLayout={({ nativeEvent }) => setHeight(Math.max(height, nativeEvent.layout.height))}
      >
        <PanelRow>
          <Figure
            label={t('INSTALLMENT_VALUE')}
            value={costs?.instalment ?? '-'}
            note={isAsking ? t('loan_counting_short') : rhythm || ' '}
          />
          <Figure label={t('PENALTY')} value={costs?.penalty ?? '-'} note={t('loan_if_late')} />
        </PanelRow>
      </View>
    </Panel>
  );
}

const styles = StyleSheet.create({ white: { color: Colors.WHITE } });

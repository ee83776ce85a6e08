/*
 * Draws the steps of the application as a row of tabs that scrolls sideways, with the current one
 * in view. Visits ask for the steps through loadSteps, but the row is drawn from stepStore, so
 * steps already known stay visible while a new answer is on its way. The spinner and the offer to
 * load again appear only while there are no steps at all. A press on a tab goes through openStep,
 * and forms take the header in by way of stepHeader.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../../components/ActivityIndicator';
import { Button } from '../../components/buttons/Button';
import { useNewest } from '../../components/form';
import { Icon } from '../../components/Icon';
import { LoadAgain } from '../../components/LoadAgain';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { legible } from '../../components/theme/legible';
import { Sizes } from '../../components/theme/sizes';
import { useVisits } from '../../core/navigation/useOnTop';
import type { ChecklistSection } from '../../features/registration';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import { loadSteps, openStep, type StepCode, stepStore } from './steps';

/**
 * The width of one step, used by its style and by the scroll position alike. A step of another
 * width would make the row stop in the wrong place.
 */
const WIDTH = 90;

/** Where the borrower is among the steps of his application, and the way to any other. */
export const HeaderUPL = observer(function HeaderUPL({ here }: { here: StepCode }) {
  const { hasFailed, refusal, isAsking, ask } = useNewest(loadSteps);
  useVisits(() => void ask());
  const { steps } = stepStore;
  // Counts from 0, and is -1 while `here` is not among the steps, as before they arrive. Then no
  // tab is marked and the row stays at its start.
  const place = steps.findIndex(({ code }) => code === here);
  const scroll = useRef<ScrollViewInstance>(null);
  // The step before stays in sight.
  const show = () => scroll.current?.scrollTo({ x: Math.max(0, (place - 1) * WIDTH), animated: false });
  // At place 3 the row moves to (3 - 1) * 90 = 180, which puts the step at place 2 at the left
  // edge. Place 0 would give -90, so it is held at 0. The row calls `show` again when its content
  // changes size, since it can't scroll to steps that are not laid out yet.
  useEffect(show, [place]);

  // Stands below the hooks, which must run in the same order at each drawing. A failed reload with
  // steps at hand does not come here and leaves the row in place.
  if (hasFailed && steps.length === 0) return <LoadAgain action={ask} refusal={refusal} />;
  return (
    <View style={styles.box}>
      {isAsking && steps.length === 0 && (
        <View style={styles.waiting}>
          <ActivityIndicator indicatorSize={32} />
        </View>
      )}
      <ScrollView
        ref={scroll}
        horizontal
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={show}
        keyboardShouldPersistTaps="handled"
      >
        <View role="tablist" style={styles.steps}>
          {steps.map((step, index) => (
            <Step
              key={step.code}
              {...step}
              number={index + 1}
              validBefore={steps[index - 1]?.valid}
              isLast={index === steps.length - 1}
              isHere={index === place}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
});

/**
 * A section of the checklist with its place in the row. The neighbours come in as plain values, so
 * a step never looks into the store itself.
 */
interface StepProps extends ChecklistSection {
  /**
   * Counts from 1, unlike the index it is made from.
   */
  number: number;
  /** None before the first. */
  validBefore?: boolean;
  /**
   * The last step has no way onward, so its right half of the line stays without colour.
   */
  isLast: boolean;
  isHere: boolean;
}

function Step({ code, list, valid, number, validBefore, isLast, isHere }: StepProps) {
  const title = `${t('LABEL_GLOBAL_STEP')}${number}`;
  // Spoken as part of the label, because on screen only the icon and the colours tell whether the
  // step is done.
  const state = t(valid ? 'LABEL_GLOBAL_DATA_OCCUPIED' : 'step_open');
  // The line between two steps is drawn in halves, one by each, and both go by the earlier step.
  // With step 2 valid and step 3 not, the right half of 2 and the left half of 3 are white, and
  // the right half of 3 is dark. An undefined half keeps its room, so the icon stays in the
  // middle. Below it, each word of the section's name gets a line of its own, three at most.
  return (
    <Button
      action={() => openStep(code)}
      label={`${title}, ${list}, ${state}`}
      role="tab"
      selected={isHere}
      buttonStyle={styles.step}
    >
      <Text textLabel={title} kind="small" strong={isHere} textStyle={styles.words} />
      <View style={styles.track}>
        <Line isDone={validBefore} />
        <Icon
          iconType="material"
          iconName={valid ? 'check-circle' : 'radio-button-unchecked'}
          iconSize={28}
          iconColor={valid ? Colors.WHITE : Colors.BIRU_KELAM}
        />
        <Line isDone={isLast ? undefined : valid} />
      </View>
      <Text
        textLabel={list.replaceAll(' ', '\n')}
        kind="small"
        strong={isHere}
        textFontAlign="center"
        textLines={3}
        textStyle={styles.words}
      />
    </Button>
  );
}

/** The header as the first thing in a form. */
export const stepHeader = (here: StepCode) => ({ draw: () => <HeaderUPL here={here} />, checks: [] });
/** Above a form's button: the step that follows. */
export const nextStep = (step: TextKey) => ({ text: t('next_step', { step: t(step) }) });

/** Half of the way to the next step; nothing where there is none. */
const Line = ({ isDone }: { isDone?: boolean }) => (
  <View style={[styles.line, isDone !== undefined && { backgroundColor: isDone ? Colors.WHITE : Colors.BIRU_KELAM }]} />
);

/**
 * The least height of the box keeps room for the row before the steps arrive, and `waiting` lies
 * over that room.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 126,
    paddingVertical: 8,
    borderRadius: Sizes.bdr_rds_1,
    overflow: 'hidden',
    backgroundColor: legible(Colors.DASHBOARD_BLUE),
  },
  waiting: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  steps: { flexDirection: 'row' },
  step: { width: WIDTH, flexDirection: 'column', gap: 4 },
  track: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: 3 },
  words: { color: Colors.WHITE },
});

/*
 * Runs the start of the app behind a logo and then either introduces the app or moves on. The work
 * sits in start, which runs once on mounting and reports back only through the stage it is given.
 * A first start or a missing agreement leads to the slides, with the terms above them if needed;
 * otherwise the stage stays at 'starting' until a launch link or fileReader takes over.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '../../components/Image';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { fileReader } from '../../features/session/fileReader';
import { readFirstVisit, rememberAgreement } from './firstVisit';
import { openLaunchLink } from './openLaunchLink';
import { Slides } from './Slides';
import { prepareStart, runStartDuties } from './startDuties';
import { TermsModal } from './TermsModal';

type Stage = 'starting' | 'slides' | 'terms';

async function start(show: (stage: Stage) => void): Promise<void> {
  // Begun but not awaited yet, so the preparation runs while the storage is read. The duties
  // further down do wait for it.
  const ready = prepareStart();
  const { isFirstStart, hasAgreed } = await readFirstVisit();
  // Shown before the preparation is awaited, so a slow one does not hold back the introduction.
  // For example, a first start without agreement gives 'terms', and a first start with agreement
  // gives 'slides'.
  if (isFirstStart || !hasAgreed) show(hasAgreed ? 'slides' : 'terms');
  await ready;
  runStartDuties();
  if (isFirstStart || !hasAgreed) return;
  // fileReader runs only when no link was opened; otherwise both would navigate.
  if (!(await openLaunchLink())) await fileReader();
}

/** The first screen of every run: introduces the app once, and later hands over to the stored account at once. */
export function WelcomePage() {
  const [stage, setStage] = useState<Stage>('starting');
  useEffect(() => void start(setStage), []);
  if (stage === 'starting') {
    return (
      <View style={styles.page}>
        <Image imageSource={Images.KelvoraLogo} imageStyle={styles.logo} label="Kelvora" />
      </View>
    );
  }
  // The slides are freed at once; storing the agreement goes on behind them.
  const agree = () => {
    setStage('slides');
    void rememberAgreement();
  };
  // Both stages draw the same Slides, so they stay mounted when the terms close.
  return (
    <>
      <Slides />
      <TermsModal visible={stage === 'terms'} agree={agree} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.WHITE },
  logo: { width: 96, height: 96 },
});

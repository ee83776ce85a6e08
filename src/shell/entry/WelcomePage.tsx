import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '../../components/Image';
import { Colors } from '../../components/theme/colors';
import { StartImages } from '../../components/theme/startImages';
import { gates } from '../../core/navigation/gates';
import { fileReader } from '../../features/session/fileReader';
import { afterNextFrame } from '../../platform/drawing/afterNextFrame';
import { type FirstVisit, firstVisit, rememberAgreement } from './firstVisit';
import { openLaunchLink } from './openLaunchLink';
import { Slides } from './Slides';
import { prepareStart, runStartDuties } from './startDuties';
import { TermsModal } from './TermsModal';

type Stage = 'starting' | 'slides' | 'terms';

/** Who is new here is introduced first; a stored account goes on from the logo. */
function stageOf(visit: FirstVisit | undefined): Stage {
  if (visit && !visit.hasAgreed) return 'terms';
  return visit?.isFirstStart ? 'slides' : 'starting';
}

async function start(show: (stage: Stage) => void): Promise<void> {
  const stage = stageOf(await firstVisit.read());
  show(stage);
  if (stage !== 'starting') await afterNextFrame();
  await prepareStart();
  runStartDuties();
  if (stage !== 'starting') return;
  // Android may end the window before this one later: its lock would cover a link's page, and its questions the lock.
  gates.endSession();
  if (!(await openLaunchLink())) await fileReader();
}

/** The first screen of every run: introduces the app once, and later hands over to the stored account at once. */
export function WelcomePage() {
  const [stage, setStage] = useState(() => stageOf(firstVisit.known()));
  useEffect(() => void start(setStage), []);
  if (stage === 'starting') {
    return (
      <View style={styles.page}>
        <Image imageSource={StartImages.KelvoraLogo} imageStyle={styles.logo} label="Kelvora" />
      </View>
    );
  }
  const goOn = (hasAgreed: boolean) => {
    setStage('slides');
    if (hasAgreed) void rememberAgreement();
  };
  return stage === 'terms' ? <TermsModal close={goOn} /> : <Slides />;
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.WHITE },
  logo: { width: 96, height: 96 },
});

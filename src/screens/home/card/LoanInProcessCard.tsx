import { useEffect } from 'react';
import { View } from 'react-native';
import { ButtonRow } from '../../../components/buttons/ButtonRow';
import { Steps } from '../../../components/Steps';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { unbroken } from '../../../components/unbroken';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import { handedIn } from '../../../features/cashLoan/progress';
import type { LoanInProcess } from '../../../features/standing/standingStore';
import { t } from '../../../i18n/t';
import { HomeCard } from './HomeCard';

/** An application that waits for its decision, in the server's words as soon as they are here. */
export function LoanInProcessCard({ title, lines: [what, ...amounts], note }: LoanInProcess) {
  useEffect(handedIn, []);
  return (
    <HomeCard title={title} color={Colors.BUTTON_V2_BLUE} icon="hourglass-empty">
      <View>
        <Text textLabel={what} kind="body" />
        {amounts.map(amount => (
          <Text key={amount} textLabel={unbroken(amount)} kind="figure" />
        ))}
      </View>
      <Steps current={1} />
      {note ? <Text textLabel={note} kind="body" /> : null}
      <ButtonRow second={{ label: t('FOOTER_HELPDESK'), action: () => RouterDirector('HELP_SUPPORT') }} />
    </HomeCard>
  );
}

/*
 * Shows an application that is being decided: its title, what it is for, its amounts, the step it
 * has reached and a button to the help page. The texts come ready-made from standingStore by way
 * of LoanCard, and bills of other loans are summed up below. Mounting the card also records that
 * the borrower's data was handed in.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { ButtonRow } from '../../../components/buttons/ButtonRow';
import { Steps } from '../../../components/Steps';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { unbroken } from '../../../components/unbroken';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import type { LoanBillItem } from '../../../core/stores/dataPenghasilanStore';
import { handedIn } from '../../../features/cashLoan/progress';
import type { LoanInProcess } from '../../../features/standing/standingStore';
import { t } from '../../../i18n/t';
import { HomeCard } from './HomeCard';
import { OtherBills } from './OtherBills';

/**
 * The first of the lines is drawn as plain text and the rest as large figures. Each figure's text
 * is its React key, so the amounts have to differ from one another.
 */
interface Props extends LoanInProcess {
  /** Of his other loans. */
  bills: LoanBillItem[];
}

/** An application that waits for its decision, in the server's words as soon as they are here. */
export function LoanInProcessCard({ title, lines: [what, ...amounts], note, bills }: Props) {
  // Once per mount. Should the application end without a loan, the offer that follows still counts
  // the data as given.
  useEffect(handedIn, []);
  return (
    <HomeCard
      title={title}
      color={Colors.BUTTON_V2_BLUE}
      icon="hourglass-empty"
      more={bills.length > 0 && <OtherBills bills={bills} />}
    >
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

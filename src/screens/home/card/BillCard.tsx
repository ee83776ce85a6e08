import { StyleSheet, View } from 'react-native';
import { ButtonV2 } from '../../../components/ButtonV2';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { Sizes } from '../../../components/theme/sizes';
import { millisToDate } from '../../../core/dateHelpers';
import { rupiah } from '../../../core/formatters';
import { RouteConstants } from '../../../core/navigation/RouteConstants';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import { dataPenghasilanStore, type LoanBillItem } from '../../../core/stores/dataPenghasilanStore';
import { t } from '../../../i18n/t';
import { HomeCard } from './HomeCard';

interface Props {
  bill: LoanBillItem;
  /** When the server sent it. */
  knownAt: number;
}

/** What is owed, and when. */
export function BillCard({ bill, knownAt }: Props) {
  const pay = () => {
    dataPenghasilanStore.selectedLoan = bill;
    RouterDirector(RouteConstants.HOW_TO_PAY_BANK_OPTION);
  };
  // The server counts the days; a count of yesterday is wrong today.
  const counts = !bill.dueDate || millisToDate(knownAt) === millisToDate(Date.now());
  return (
    <HomeCard title={t('LABEL_DASHBOARD_PLEASE_PAY').replace('\n', ' ')} icon="error-outline">
      <View style={styles.due}>
        <View style={styles.grows}>
          <Text
            textLabel={counts ? bill.dueDatedescription : t('home_due_on')}
            textSize={Sizes.fnt_3}
            textFontWeight="bold"
          />
          {counts && bill.dueDate !== '' && <Text textLabel={bill.dueDate} textSize={Sizes.fnt_2} />}
        </View>
        {counts ? (
          <Text
            textFontWeight="bold"
            textColor={Colors.MAIN_PRIMARY}
            textSize={Sizes.fnt_12}
            textLabel={
              <>
                {bill.dueDateByDay}
                <Text
                  textLabel={` ${bill.dueDateByDayUnit}`}
                  textSize={Sizes.fnt_4}
                  textFontWeight="bold"
                  textColor={Colors.MAIN_PRIMARY}
                />
              </>
            }
          />
        ) : (
          <Text textLabel={bill.dueDate} textSize={Sizes.fnt_4} textFontWeight="bold" textColor={Colors.MAIN_PRIMARY} />
        )}
      </View>
      <View style={styles.line} />
      <Text textLabel={t('LABEL_DASHBOARD_AMOUNT_PAY')} textSize={Sizes.fnt_3} />
      <Text
        textLabel={rupiah(bill.totalTagihan)}
        textSize={Sizes.fnt_12}
        textFontWeight="bold"
        textColor={Colors.MAIN_PRIMARY}
      />
      {bill.penalty !== 0 && (
        <Text
          textLabel={t('home_penalty', { amount: rupiah(bill.penalty) })}
          textSize={Sizes.fnt_2}
          textColor={Colors.RED}
        />
      )}
      <ButtonV2 textLabel={t('LABEL_DASHBOARD_PAY')} buttonRounded={10} buttonStyle={styles.pay} action={pay} />
    </HomeCard>
  );
}

const styles = StyleSheet.create({
  due: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  grows: { flex: 1, gap: 2 },
  line: { height: 1, marginVertical: 14, backgroundColor: Colors.SHADE_GREY },
  pay: { minHeight: 48, marginTop: 16 },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Foot } from '../../components/Foot';
import { type FormPageProps, LoadFailed, useNewest, Waiting, word } from '../../components/form';
import { Page } from '../../components/Page';
import { tell } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useVisits } from '../../core/navigation/useOnTop';
import { whileLoading } from '../../core/overlays/whileLoading';
import { useOneAtATime } from '../../core/useOneAtATime';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import type { ClientCall } from '../../network/clients';
import { ChecklistRow, type Step, type Steps } from './ChecklistRow';
import { type HandedIn, handIn } from './handIn';
import { loadChecklist } from './loadChecklist';
import { StepsLeft } from './StepsLeft';

const opens = (step?: Step) => (typeof step === 'object' ? step.open : step);

interface Props<Code extends string> extends Partial<FormPageProps> {
  list: ClientCall;
  /** What goes along with the question for them. */
  sends?: () => object;
  /** Hears what came with the sections. */
  onLoaded?: (data: Record<string, unknown>) => void;
  open: Steps<Code>;
  /** Those whose changes he may not have saved. */
  sections?: Partial<Record<NoInfer<Code>, HandedIn>>;
  /** Hands the complete registration in. It runs once, however often it is asked for. */
  submit: () => Promise<unknown>;
  /** What follows once it is complete. */
  then?: TextKey;
}

/** The sections of a registration as the server keeps them: what is left, what each is for, and the way on. */
export function ChecklistPage<Code extends string>({
  title = 'loan_submission_form',
  look = 'navy',
  back,
  list,
  sends,
  onLoaded,
  open,
  sections = {},
  submit,
  then,
}: Props<Code>) {
  const { value, hasFailed, refusal, ask } = useNewest(() => loadChecklist(list, onLoaded, sends?.()));
  const [known, setKnown] = useState(value);
  const load = async () => {
    // What was saved just now would still be called empty: nobody is to act on the old rows.
    const rows = await (known ? whileLoading(ask()) : ask());
    if (rows) setKnown(rows);
  };
  useVisits(() => void load());
  const once = useOneAtATime(async (work?: () => unknown) => work?.());

  const goBack = back ?? (() => RouterDirector('DASHBOARD_NAVIGATOR'));
  const page = { title: word(title), look, back: goBack };
  if (!known) {
    const again = { label: t('kit_load_again'), action: () => void load() };
    return (
      <Page {...page} foot={hasFailed && <Foot button={again} />}>
        {hasFailed ? <LoadFailed refusal={refusal} action={load} /> : <Waiting />}
      </Page>
    );
  }
  const steps: Partial<Record<string, Step>> = open;
  const mandatory = known.filter(row => row.mandatory);
  const missing = mandatory.filter(row => !row.valid).map(row => row.list);
  const isComplete = mandatory.length > 0 && missing.length === 0;
  const optional = known.filter(row => !row.mandatory && !row.valid).map(row => row.list);
  const line = then && t(isComplete ? 'next_step' : 'next_complete', { step: t(then) });
  const places = known.flatMap(({ code, list: name }) => {
    const section = (sections as Partial<Record<string, HandedIn>>)[code];
    return section ? { section, title: name, open: () => once(opens(steps[code])) } : [];
  });
  const send = () => {
    if (isComplete) void once(() => handIn(places, submit));
    else
      tell(
        [t('steps_incomplete'), missing.length && t('steps_empty', { steps: missing.join(', ') })]
          .filter(Boolean)
          .join('\n\n'),
      );
  };
  return (
    <Page
      {...page}
      panel={mandatory.length > 0 && <StepsLeft all={mandatory.length} missing={missing} optional={optional} />}
      foot={<Foot line={line} button={{ label: t('submit_button'), action: send, ready: isComplete }} />}
    >
      <View style={styles.rows}>
        {known.map(row => (
          <ChecklistRow
            key={row.code}
            {...row}
            step={steps[row.code]}
            action={() => void once(opens(steps[row.code]))}
          />
        ))}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ rows: { gap: 10 } });

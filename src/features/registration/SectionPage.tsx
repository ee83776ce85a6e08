import { type ComponentProps, Fragment, type ReactElement } from 'react';
import {
  type Check,
  type FormPageProps,
  type FormPart,
  FormScreen,
  Loaded,
  useForm,
  type Wording,
} from '../../components/form';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { useOpenings } from '../../core/navigation/useOpening';
import { whileLoading } from '../../core/overlays/whileLoading';
import { rememberMoment } from '../../core/visit';
import type { TextKey } from '../../i18n/texts';
import type { Answer } from '../../network/answer';
import { submitForm } from '../submitForm';
import type { Section } from './createSection';
import { StartNote, useStart } from './StartNote';

/** One field of a page, or a few that belong together, with the rules that hold for them. */
export interface PageField<Draft extends object> {
  draw(form: FormPart<Draft>): ReactElement;
  checks: readonly Check<Draft>[];
}

interface Settings<Draft extends object> {
  section: Section<Draft>;
  /** The order is that on screen and that of the checks. */
  fields: readonly PageField<NoInfer<Draft>>[];
  next: PlainDestination;
  /** The section's last page; the others only lead on. */
  saves?: true;
  /** What the server must accept before it goes on. */
  asks?: (draft: Draft) => Promise<Answer>;
  /** On a page that saves: the last field that the question needs. Those behind it are looked at once it is answered. */
  asksAfter?: PageField<NoInfer<Draft>>;
  /** The first mistake also comes as an alert. */
  alerts?: true;
  /** Above the button: what comes next. */
  line?: Wording;
  /** Said where something is left to fill in, when the ID card has filled the fields before it. */
  filled?: TextKey;
}

export interface PageSettings<Draft extends object> extends Settings<Draft>, Partial<FormPageProps> {
  /** The section's first page, when nobody has loaded it on the way here. */
  loads?: true;
}

/** A page of a section, drawn from its settings. */
export function SectionPage<Draft extends object>({
  title = 'register_as_borrower',
  look,
  back,
  showHomeButton,
  loads,
  ...settings
}: PageSettings<Draft>) {
  const openings = useOpenings();
  const page: FormPageProps = { title, look, back, showHomeButton };
  if (!loads) return <Fields key={openings} {...settings} page={page} />;
  return (
    <Loaded {...page} load={settings.section.load}>
      {() => <Fields {...settings} page={page} />}
    </Loaded>
  );
}

/** Without a card the server may still know the name, and the number may have been typed. */
const hasCard = (draft: object) =>
  'ktp' in draft && 'placeOfBirth' in draft && Boolean(draft.ktp && draft.placeOfBirth);

function Fields<Draft extends object>({
  section,
  fields,
  next,
  saves,
  asks,
  asksAfter,
  alerts,
  line,
  filled,
  page,
}: Settings<Draft> & { page: FormPageProps }) {
  const checks = fields.flatMap(field => field.checks);
  const form = useForm(section.draft, checks, { isLocked: section.isLocked, alerts }, section.edited);
  const go = () => RouterDirector(next);
  const start = useStart(form, fields, filled !== undefined && hasCard(section.draft));

  const askAfter = (last: PageField<Draft>) => () => {
    const needed = fields.slice(0, fields.indexOf(last) + 1).flatMap(field => field.checks);
    return needed.some(({ field }) => field === form.firstWrong) ? undefined : asks?.(section.draft);
  };
  const save = () => section.save(form.instead?.());
  async function submit() {
    if (saves) return submitForm(form, save, go, { text: 'loading_save', first: asksAfter && askAfter(asksAfter) });
    if (asks) return submitForm(form, asks, go, { text: 'loading_save' });
    const { tellHere } = rememberMoment();
    while (form.awaited) await whileLoading(form.awaited);
    tellHere(() => form.check() && go());
  }
  return (
    <FormScreen
      {...page}
      line={line}
      isUnsaved={() => section.isUnsaved(form.instead?.())}
      submitLabel={saves ? 'submit_button' : 'next_button'}
      onSubmit={submit}
    >
      <PageFields fields={fields} form={form} note={start && filled && { ...start, text: filled }} />
    </FormScreen>
  );
}

interface FieldsProps<Draft extends object> {
  fields: readonly Pick<PageField<NoInfer<Draft>>, 'draw'>[];
  form: FormPart<Draft>;
  /** Stands above one of them. */
  note?: ComponentProps<typeof StartNote> & { index: number };
}

/** The fields of a page, in their order. */
export const PageFields = <Draft extends object>({ fields, form, note }: FieldsProps<Draft>) =>
  fields.map((field, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the fields of a page never change places
    <Fragment key={index}>
      {note?.index === index && <StartNote {...note} />}
      {field.draw(form)}
    </Fragment>
  ));

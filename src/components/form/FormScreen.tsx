import { computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useMemo } from 'react';
import { t } from '../../i18n/t';
import type { RowButton } from '../buttons/ButtonRow';
import { Foot, type FootProps } from '../Foot';
import { Page, type PageProps } from '../Page';
import { type Wording, word } from './wording';

export interface FormPageProps extends Pick<PageProps, 'look' | 'back' | 'showHomeButton' | 'panel' | 'header'> {
  title: Wording;
}

interface Props extends FormPageProps {
  onSubmit: () => void;
  submitLabel?: Wording;
  /** false: the button is grey, as something is missing; it still answers a tap. */
  ready?: boolean;
  /** The second choice of the foot. */
  second?: RowButton;
  /** Above the button: what comes next. */
  line?: Wording;
  /** Whether he has changed what is on record, and not saved it: the line says so, too. */
  isUnsaved?: () => boolean;
  /** What the borrower agrees to with the button. */
  amount?: FootProps['amount'];
  children: ReactNode;
}

/** Header, fields that scroll, and the button below them. */
export function FormScreen({
  title,
  look = 'navy',
  onSubmit,
  submitLabel = 'submit_button',
  ready,
  second,
  line,
  isUnsaved,
  amount,
  children,
  ...page
}: Props) {
  return (
    <Page
      {...page}
      title={word(title)}
      look={look}
      foot={
        <FormFoot
          line={word(line)}
          isUnsaved={isUnsaved}
          amount={amount}
          button={{ label: word(submitLabel), action: onSubmit, ready }}
          second={second}
        />
      }
    >
      {children}
    </Page>
  );
}

const saved = () => false;

/** Drawn anew when the first change is there or the last is gone, not with each letter. */
const FormFoot = observer(function FormFoot({
  isUnsaved = saved,
  line,
  ...foot
}: FootProps & Pick<Props, 'isUnsaved'>) {
  const hasChanges = useMemo(() => computed(isUnsaved), [isUnsaved]).get();
  const lines = [hasChanges && t('form_unsaved'), line].filter(Boolean);
  return <Foot {...foot} line={lines.join('.\n')} lineStays={hasChanges} />;
});

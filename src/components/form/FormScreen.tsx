import type { ReactNode } from 'react';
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
        <Foot
          line={line && word(line)}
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

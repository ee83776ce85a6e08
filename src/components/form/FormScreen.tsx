import { type ReactNode, useCallback, useRef } from 'react';
import { type ScrollViewInstance, StyleSheet, View, type ViewInstance } from 'react-native';
import type { RowButton } from '../ButtonRow';
import { Foot, type FootProps } from '../Foot';
import { Page, type PageProps } from '../Page';
import { ShowView } from './FieldPlace';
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
  const scroll = useRef<ScrollViewInstance>(null);
  const content = useRef<ViewInstance>(null);
  const show = useCallback((view: ViewInstance) => {
    if (!content.current) return;
    view.measureLayout(content.current, (_x, y) => scroll.current?.scrollTo({ y: Math.max(0, y - 4), animated: true }));
  }, []);
  return (
    <Page
      {...page}
      title={word(title)}
      look={look}
      scroll={scroll}
      foot={
        <Foot
          line={line && word(line)}
          amount={amount}
          button={{ label: word(submitLabel), action: onSubmit, ready }}
          second={second}
        />
      }
    >
      <View ref={content} style={styles.fields} collapsable={false}>
        <ShowView.Provider value={show}>{children}</ShowView.Provider>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });

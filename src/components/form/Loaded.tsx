import { Fragment, type ReactNode, useEffect } from 'react';
import { useOpenings } from '../../core/navigation/useOpening';
import type { Refusal } from '../../core/Refusal';
import { t } from '../../i18n/t';
import { Foot } from '../Foot';
import { Page } from '../Page';
import type { FormPageProps } from './FormScreen';
import { useNewest } from './useNewest';
import { LoadFailed, Waiting } from './Waiting';
import { word } from './wording';

interface Props<Value> extends FormPageProps {
  /** Gives nothing when no answer came. After a refusal only a form may start empty whose save replaces nothing. */
  load: () => Promise<Value | Refusal | undefined>;
  children: (value: Value) => ReactNode;
}

/**
 * Draws a form once what it starts from is there, so that a form that was never filled can't be saved.
 * Loads anew each time a forward move opens the screen.
 */
export function Loaded<Value>({ title, look = 'navy', load, children, ...page }: Props<Value>) {
  const { value, hasFailed, refusal, ask } = useNewest(load);
  const openings = useOpenings();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new count is what asks for another load.
  useEffect(() => void ask(), [ask, openings]);
  if (value !== undefined) return <Fragment key={openings}>{children(value)}</Fragment>;
  const again = { label: t('kit_load_again'), action: () => void ask() };
  return (
    <Page {...page} title={word(title)} look={look} foot={hasFailed && <Foot button={again} />}>
      {hasFailed ? <LoadFailed refusal={refusal} action={ask} /> : <Waiting />}
    </Page>
  );
}

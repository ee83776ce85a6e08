import { NavigationRouteContext } from '@react-navigation/native';
import { Fragment, type ReactNode, useContext, useEffect } from 'react';
import { FormPage, type FormPageProps } from './FormPage';
import { useNewest } from './useNewest';
import { LoadFailed, Waiting } from './Waiting';

interface Props<Value> extends FormPageProps {
  /** Gives nothing when it failed. */
  load: () => Promise<Value | undefined>;
  children: (value: Value) => ReactNode;
}

/**
 * Draws a form once what it starts from is there, so that a form that was never filled can't be saved.
 * Loads anew each time a forward move opens the screen.
 */
export function Loaded<Value>({ load, children, ...page }: Props<Value>) {
  const { value, hasFailed, ask } = useNewest(load);
  const params = useContext(NavigationRouteContext)?.params as { openings?: number } | undefined;
  const openings = params?.openings;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new count is what asks for another load.
  useEffect(() => void ask(), [ask, openings]);
  if (value !== undefined) return <Fragment key={openings}>{children(value)}</Fragment>;
  return <FormPage {...page}>{hasFailed ? <LoadFailed retry={() => void ask()} /> : <Waiting />}</FormPage>;
}

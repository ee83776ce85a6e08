import type { ReactNode } from 'react';
import { HeaderPlain } from '../headers/HeaderPlain';
import { HeaderPlainV2 } from '../headers/HeaderPlainV2';
import { PageContainer } from '../PageContainer';
import { Colors } from '../theme/colors';
import { Sizes } from '../theme/sizes';
import { type Wording, word } from './wording';

export interface FormPageProps {
  title: Wording;
  /** Of the header. */
  look?: 'navy' | 'white';
  /** Of the back button and the back key; one screen back if not given. */
  back?: () => void;
  showHomeButton?: boolean;
}

/** The page of a form, also while that has nothing to show yet. */
export function FormPage({
  title,
  look = 'navy',
  back,
  showHomeButton,
  children,
}: FormPageProps & { children: ReactNode }) {
  const isWhite = look === 'white';
  const Header = isWhite ? HeaderPlainV2 : HeaderPlain;
  return (
    <PageContainer statusBarColor={isWhite ? Colors.WHITE : Colors.MAIN_PRIMARY}>
      <Header textLabel={word(title)} textSize={Sizes.fnt_5} action={back} showHomeButton={showHomeButton} />
      {children}
    </PageContainer>
  );
}

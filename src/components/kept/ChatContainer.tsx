import type { ComponentProps } from 'react';
import { PageContainer } from '../PageContainer';
import { Colors } from '../theme/colors';

/** A page below a dark strip, for conversations. */
export const ChatContainer = (props: ComponentProps<typeof PageContainer>) => (
  <PageContainer statusBarColor={Colors.MAIN_PRIMARY} {...props} />
);

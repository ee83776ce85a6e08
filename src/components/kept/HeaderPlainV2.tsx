import { HeaderPlain, type HeaderPlainProps } from '../headers/HeaderPlain';

/** The white header. */
export const HeaderPlainV2 = (header: HeaderPlainProps) => <HeaderPlain look="white" {...header} />;

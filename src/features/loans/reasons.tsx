import type { Wording } from '../../components/form/wording';
import type { PickerItem } from '../../components/parts/pickerItem';
import type { LookupName } from '../lookups';
import type { PageField } from '../registration';
import { listed } from '../registration/fields';

type Id = Exclude<PickerItem['pickerValue'], undefined>;

/** What the loan is for, and what it will be paid back from. Names and ids change together. */
export interface Reasons {
  purpose: Id;
  purposeName: string;
  source: Id;
  sourceName: string;
}

export const noReasons: Reasons = { purpose: '', purposeName: '', source: '', sourceName: '' };

/** Each product has its own list. */
export const purpose = (list: LookupName, label: Wording = 'LOAN_FOR'): PageField<Reasons> =>
  listed(['purposeName', 'purpose'], 'LABEL_LOANFOR_ERROR', { list, label });

export const source = (list: LookupName, label: Wording = 'SOURCE_OF_FUND'): PageField<Reasons> =>
  listed(['sourceName', 'source'], 'LABEL_FUND_SOURCE_ERROR', { list, label });

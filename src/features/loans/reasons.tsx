import { isFilled } from '../../components/form';
import type { Wording } from '../../components/form/wording';
import type { PickerItem } from '../../components/pickerItem';
import { LookupField, type LookupName } from '../lookups';
import type { PageField } from '../registration';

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
export const purpose = (list: LookupName, label: Wording = 'LOAN_FOR'): PageField<Reasons> => ({
  draw: form => <LookupField {...form.choice('purposeName', 'purpose')} list={list} label={label} />,
  checks: [{ field: 'purpose', passes: isFilled, message: 'LABEL_LOANFOR_ERROR', always: true }],
});

export const source = (list: LookupName, label: Wording = 'SOURCE_OF_FUND'): PageField<Reasons> => ({
  draw: form => <LookupField {...form.choice('sourceName', 'source')} list={list} label={label} />,
  checks: [{ field: 'source', passes: isFilled, message: 'LABEL_FUND_SOURCE_ERROR', always: true }],
});

/*
 * Builds a small form with a name, a phone, a choice of religion and a spouse, and drives it
 * without rendering anything. Each test gets its own form from fill, changes values through the
 * fields or swaps some with instead, and reads messages, locks and counts back from the fields. A
 * message appears only once check has run, so the order of calls matters.
 */
import { observable } from 'mobx';
import { isDigitValidator } from '../../core/validators';
import { t } from '../../i18n/t';
import { isFilled, needed } from './checks';
import { type Check, Form, type FormOptions } from './Form';

interface Person {
  name: string;
  phone: string;
  religion: string;
  religionId: number | '';
  married: boolean;
  spouse: string;
}

const empty: Person = { name: '', phone: '', religion: '', religionId: '', married: false, spouse: '' };
/**
 * An empty phone gets the first of its two messages; 'abc' passes that check and gets the second.
 */
const checks: Check<Person>[] = [
  needed('name', 'LABEL_NAME_ERROR'),
  needed('phone', 'company_phone_empty'),
  { field: 'phone', passes: isDigitValidator, message: 'invalid_phone_number' },
  needed('religionId', 'LABEL_RELIGION_ERROR'),
  {
    field: 'spouse',
    passes: (spouse, { married }) => !married || isFilled(spouse),
    message: () => 'Siapa?',
    always: true,
  },
];

function fill(values: Partial<Person> = {}, options: FormOptions<Person> = {}) {
  // The spread gives each form a draft of its own, so one test's changes don't reach empty.
  const form = new Form(observable({ ...empty, ...values }));
  form.follow(checks, options);
  const religion = form.choice('religion', 'religionId').field;
  const errors = () => (['name', 'phone', 'spouse'] as const).map(key => form.field(key).field.error);
  return { form, religion, errors };
}

test('the first check that fails gives the message; one that always looks adds its own', () => {
  const { form, errors } = fill({ married: true });
  expect(form.check()).toBe(false);
  // The phone is empty too, but its check is skipped once name has failed; the spouse is looked at
  // because of always.
  expect(errors()).toEqual(['Nama tidak boleh kosong', undefined, 'Siapa?']);
  form.field('name').field.change('Siti');
  expect(errors()).toEqual([undefined, undefined, 'Siapa?']);
});

test('a field that keeps failing is pointed at each time', () => {
  const { form } = fill({ name: 'Siti', phone: 'abc' });
  const { field } = form.field('phone');
  form.check();
  form.check();
  expect(field.error).toBe('Nomor handphone tidak valid');
  expect(field.calls).toBe(2);
});

test('the name and the id of a choice change together', () => {
  const { form, religion } = fill({ name: 'Siti', phone: '0812', religion: 'ISLAM' });
  const items = [
    { pickerName: 'ISLAM', pickerValue: 1 },
    { pickerName: 'HINDU', pickerValue: 4 },
  ];
  expect(form.check()).toBe(false); // a name without an id is no choice
  expect(religion.error).toBe('Agama tidak boleh kosong');
  religion.pick({ pickerName: 'HINDU', pickerValue: 4 });
  expect(form.draft).toMatchObject({ religion: 'HINDU', religionId: 4 });
  expect(items.map(item => religion.isPicked(item))).toEqual([false, true]);
  expect(form.check()).toBe(true);
  religion.pick({ pickerName: 'Lainnya' });
  // Without a pickerValue nothing is chosen, so the name Lainnya is dropped as well.
  expect(form.draft).toMatchObject({ religion: '', religionId: '' });
});

test('a locked field opens when its stored value fails its own check, and stays open while it is mended', () => {
  const { form } = fill({ name: 'Siti', phone: 'x' }, { isLocked: () => true });
  expect(form.field('name').field.locked).toBe(true);
  const { field } = form.field('phone');
  expect(field.locked).toBe(false);
  field.change('0812');
  // 0812 passes and would lock the field again, but an edited field stays open.
  expect(field.locked).toBe(false);
});

test('what was said about a typed value is gone once another one counts in its place, and the other way round', () => {
  const { form, errors } = fill({ phone: '0221234567', religionId: 1 });
  form.check();
  expect(errors()[0]).toBe('Nama tidak boleh kosong');
  // Setting it drops the messages of the keys it returns, before any new check; the next check
  // then sees this empty phone, not the typed 0221234567.
  form.instead = () => ({ name: 'Citra', phone: '' });
  expect(errors()[0]).toBeUndefined();
  form.check();
  expect(errors()[1]).toBe(t('company_phone_empty'));
  form.instead = undefined;
  expect(errors()[1]).toBeUndefined();
});

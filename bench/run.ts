// npm run bench: how fast the app is, measured against a bare shell of the same libraries. Run nothing else meanwhile.
// PAIRS=3 is enough for a first look, BUILT=1 takes the builds of the last run, and a word behind the command chooses
// steps by name.
import { build, bytecodeSize, folders, largestLateFile } from './builds';
import { coldStart } from './coldStart';
import { homeLoads } from './homeLoads';
import { idCards } from './idCards';
import { longList } from './longList';
import { memoryGrowth } from './memory';
import { launch, serve } from './pages';
import { tapTimes } from './taps';

type Row = { what: string; budget: string; value: string; fits: boolean };
/**
 * Filled by the steps in the order they run; print and the exit code both read it at the end.
 */
const rows: Row[] = [];
const add = (what: string, budget: string, value: string, fits: boolean) => rows.push({ what, budget, value, fits });

/**
 * Without a word this is the empty string, which every name includes, so all steps run. The word
 * "list" chooses only "List of 2,000 rows".
 */
const wanted = process.argv[2]?.toLowerCase() ?? '';
const MINUTE = 60_000;
const ms = (time: number) => `${Math.round(time)} ms`;
const percent = (share: number) => `${(100 * share).toFixed(1)} %`;

/** One measurement. When it fails or takes too long its row says so, and the others still run. */
async function step(what: string, minutes: number, measure: () => Promise<void>): Promise<void> {
  if (!what.toLowerCase().includes(wanted)) return;
  // Progress goes to stderr, so that stdout holds nothing but the table.
  console.error(`${what} …`);
  let limit: NodeJS.Timeout | undefined;
  const late = new Promise<never>((_, fail) => {
    // The race only stops waiting: a measurement that is late goes on in the background, beside
    // the next steps, until it settles or the process exits.
    limit = setTimeout(() => fail(new Error(`no result after ${minutes} minutes`)), minutes * MINUTE);
  });
  try {
    await Promise.race([measure(), late]);
  } catch (error) {
    // The row counts as not fitting, so a step that failed also makes the whole run exit with 1.
    // Only the first line of the error is kept, because each row is one line of the table.
    add(what, '', `not measured: ${String(error).split('\n')[0]}`, false);
  } finally {
    clearTimeout(limit);
  }
}

function print(): void {
  // The longest text of a column sets its width. The value comes last in the line and needs no
  // padding.
  const width = (column: 'what' | 'budget' | 'value') => Math.max(...rows.map(row => row[column].length));
  const [what, budget] = [width('what'), width('budget')];
  for (const row of rows) {
    console.log(`${row.fits ? '✓' : '✗'} ${row.what.padEnd(what)}  ${row.budget.padEnd(budget)}  ${row.value}`);
  }
}

async function main() {
  if (!process.env.BUILT) {
    console.error('Building …');
    build();
  }
  // One browser serves most steps, each of which gets it as an argument; the memory and ID card
  // steps are given only the address.
  const browser = await launch();
  const app = await serve(folders.app);
  const shell = await serve(folders.shell);

  await step('Cold start', 10, async () => {
    const { ratio, bytes } = await coldStart(browser, app.url, shell.url);
    // The ratio is compared unrounded: 1.104 is printed as 1.10 and still misses the budget of
    // 1.1.
    add('Cold start', '1.1 times the shell', ratio.toFixed(2), ratio <= 1.1);
    const size = bytes / 1024;
    add('Script of the first screen', '310 KiB gzipped', `${size.toFixed(0)} KiB`, size <= 310);
  });
  await step('Late screens', 1, async () => {
    const { name, bytes } = largestLateFile(folders.app);
    const size = bytes / 1024;
    add('Largest file of late screens', '150 KiB gzipped', `${size.toFixed(0)} KiB, ${name}`, size <= 150);
  });
  await step('Phone bytecode', 1, async () => {
    const ratio = bytecodeSize(folders.appPhone) / bytecodeSize(folders.shellPhone);
    add('Phone bytecode', '1.5 times the shell', ratio.toFixed(2), ratio <= 1.5);
  });
  await step('List of 2,000 rows', 5, async () => {
    const list = await longList(browser, app.url, shell.url);
    add('List: longest frame', '150 ms', ms(list.app.longest), list.app.longest <= 150);
    const slow = `${percent(list.app.slow)}; the shell ${percent(list.shell.slow)}`;
    // The budget is the shell's own share in the same run, so a slow machine weighs on both sides
    // of the comparison.
    add('List: slow frames', 'no more than the shell', slow, list.app.slow <= list.shell.slow);
    add('List: rows that exist', 'about what shows', String(list.drawn), list.drawn < 100);
  });
  await step('Memory', 5, async () => {
    const growth = await memoryGrowth(app.url);
    // Growth is a ratio of after to before: 1.034 is printed as "3.4 % more" and fits, 1.06 does
    // not.
    add('Memory after 20 rounds', '5 % more', `${percent(growth - 1)} more`, growth <= 1.05);
  });
  await step('Home', 2, async () => {
    const { asked, twice } = await homeLoads(browser, app.url);
    add('Home: loads', 'none twice', `${asked} asked, twice: ${twice.join(', ') || 'none'}`, !twice.length);
  });
  await step('ID card', 15, async () => {
    const { readings, time } = await idCards(app.url);
    for (const { look, values, right, doubtful, passed } of readings) {
      const shares = `${percent(right / values)} right, ${percent(doubtful / values)} doubtful`;
      // A wrong value that was marked as doubtful does not fail the row; only those listed in
      // passed do.
      const wrong = passed.length ? `, not marked: ${passed.join('; ')}` : '';
      add(`ID card, ${look}`, 'nothing wrong and not marked', shares + wrong, !wrong);
    }
    const sum = (of: 'right' | 'values') => readings.reduce((all, reading) => all + reading[of], 0);
    // Sums come before the division, so a look with more values weighs more: 9 of 10 and 30 of 30
    // give 39 / 40, or 97.5 %, not the 95 % that a mean of the two shares would give.
    const share = sum('right') / sum('values');
    add('ID card: values read right', '95 %', percent(share), share >= 0.95);
    add('ID card: from the shutter to the form', '3 s', ms(time), time <= 3000);
  });
  await step('Taps', 3, async () => {
    const taps = await tapTimes(browser, app.url);
    // Every button has to keep within the budget, since a mean would let one slow screen hide
    // behind quick ones. The row lists each time, so the slow one can be found.
    const within = (what: string, budget: number, time: 'life' | 'usable') =>
      add(
        what,
        ms(budget),
        taps.map(tap => `${tap.button} ${ms(tap[time])}`).join(', '),
        taps.every(tap => tap[time] <= budget),
      );
    within('Tap to a sign of life', 200, 'life');
    within('Tap to a usable screen', 300, 'usable');
  });

  await browser.close();
  await Promise.all([app.close(), shell.close()]);
  print();
  // The explicit exit also ends whatever a step that ran out of time has left running. It has to
  // come after print, or the table would be lost.
  process.exit(rows.every(row => row.fits) ? 0 : 1);
}

main();

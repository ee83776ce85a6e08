/*
 * Drives `Pages` through its public calls, mostly against a fake server whose answers the test
 * lets go one at a time, so that the state can be checked while a request is still pending.
 * `server` notes each page number in `asked` and queues its resolver in `waiting`; `answer` and
 * `fail` settle the oldest one. Two tests that need no such timing hand over ready answers
 * instead.
 */
import { type ListPage, Pages } from './usePages';

/** A server with so many rows, ten on a page. Each answer waits until it is let go. */
function server(total: number) {
  const waiting: ((page?: ListPage<number>) => void)[] = [];
  const asked: number[] = [];
  const pages = new Pages<number>(pageNumber => {
    asked.push(pageNumber);
    return new Promise(resolve => waiting.push(resolve));
  });
  // Each row is its own position in the list, so the rows tell which page came: page 3 of 25 rows
  // gives 20 to 24.
  const pageOf = (pageNumber = 0): ListPage<number> => {
    const from = (pageNumber - 1) * 10;
    return { rows: Array.from({ length: Math.min(10, total - from) }, (_, row) => from + row), total, limit: 10 };
  };
  const settle = async (page?: ListPage<number>) => {
    waiting.shift()?.(page);
    // A turn of the timer queue lets the awaits inside `load` finish before the test looks.
    await new Promise(resolve => setTimeout(resolve, 0));
  };
  // The oldest pending request is the one answered: with [1, 2, 1] asked and two waiting, index 3
  // - 2 = 1 gives page 2.
  return { pages, asked, fail: () => settle(), answer: () => settle(pageOf(asked[asked.length - waiting.length])) };
}

test('three pages grow by scrolling; the next ones replace them once they are there', async () => {
  const { pages, asked, answer } = server(50);
  void pages.restart();
  for (const rows of [10, 20, 30]) {
    await answer();
    expect(pages.rows).toHaveLength(rows);
    // The second call meets `isAsking` and asks nothing; after page 3 both calls stop at `isFull`.
    pages.next();
    pages.next();
  }
  expect(asked).toEqual([1, 2, 3]);
  expect(pages.isFull).toBe(true);
  void pages.more();
  void pages.more();
  expect(pages.rows).toHaveLength(30);
  await answer();
  expect(pages.rows).toEqual([30, 31, 32, 33, 34, 35, 36, 37, 38, 39]);
  pages.next();
  await answer();
  expect([asked, pages.rows.length, pages.hasMore]).toEqual([[1, 2, 3, 4, 5], 20, false]);
});

test('a page that failed leaves the rows, waits for the borrower, and comes in its place', async () => {
  const { pages, asked, answer, fail } = server(25);
  void pages.restart();
  await answer();
  pages.next();
  await fail();
  pages.next();
  expect([pages.failed, pages.rows.length, asked]).toEqual([2, 10, [1, 2]]);
  void pages.again();
  await answer();
  expect([pages.failed, pages.rows.length]).toEqual([undefined, 20]);
});

test('an answer from before a refresh is dropped', async () => {
  const { pages, asked, answer } = server(25);
  void pages.restart();
  await answer();
  pages.next();
  // Clears `isAsking`, so page 1 is asked for while page 2 is pending. The late page 2 then finds
  // another `start` and changes nothing, not even `isAsking`.
  void pages.restart();
  await answer();
  expect(pages.rows).toHaveLength(10);
  expect(pages.isAsking).toBe(true);
  await answer();
  expect([pages.rows.length, pages.hasMore, asked]).toEqual([10, true, [1, 2, 1]]);
});

test('an empty page ends the list, whatever its count says', async () => {
  // By the count there would be two pages, as 12 / 10 rounds up to 2.
  const pages = new Pages<number>(async () => ({ rows: [], total: 12, limit: 10, note: 'Kosong' }));
  await pages.restart();
  expect([pages.total, pages.hasMore, pages.note]).toEqual([12, false, 'Kosong']);
});

test.each([
  ['as it was stays', [{ id: 1 }, { id: 2 }], 2, true],
  ['with another row begins anew', [{ id: 1 }, { id: 3 }], 2, false],
  ['with one row less begins anew', [{ id: 2 }], 1, false],
  ['with the same first page, and more behind it, begins anew', [{ id: 1 }, { id: 2 }], 30, false],
])('a list that comes back %s', async (_how, rows, total, isSame) => {
  const answers = [{ rows: [{ id: 1 }, { id: 2 }], total: 2, limit: 2 }, undefined, { rows, total, limit: 2 }];
  const pages = new Pages(async () => answers.shift());
  await pages.restart();
  const { list, rows: before } = pages;
  await pages.restart({ stays: true });
  expect([pages.failed, pages.list]).toEqual([1, list]);
  await pages.restart({ stays: true });
  expect([pages.rows, pages.total]).toEqual([rows, total]);
  expect([pages.list === list, pages.rows === before]).toEqual([isSame, isSame]);
});

test('a list of several pages begins anew with the first', async () => {
  const { pages, answer } = server(20);
  void pages.restart();
  await answer();
  pages.next();
  await answer();
  const { list } = pages;
  // Two pages were known before, so even an unchanged first page counts as a new list.
  void pages.restart({ stays: true });
  await answer();
  expect([pages.rows.length, pages.list, pages.hasMore]).toEqual([10, list + 1, true]);
});

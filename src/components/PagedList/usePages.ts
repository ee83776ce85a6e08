import { compareStructural, makeObservable, observableRef, runInAction } from 'mobx';
import { useEffect, useRef, useState } from 'react';
import { Refusal, unlessRefused } from '../../core/Refusal';

/** One page of a list on the server. */
export interface ListPage<Row> {
  rows: Row[];
  /** Of the whole list, and on a page; they tell how many pages there are. */
  total: number;
  limit: number;
  /** What the server says about an empty list. */
  note?: string;
}

/** Gives nothing when no answer came. */
type AskPage<Row> = (pageNumber: number) => Promise<ListPage<Row> | Refusal | undefined>;

/** After so many pages in a row the borrower says whether he wants more. */
const IN_A_ROW = 3;

/** The rows of a list that comes page by page: one request at a time, and rows stay until others have come. */
export class Pages<Row> {
  rows: Row[] = [];
  /** Of the whole list; undefined until the first page has come. */
  total?: number = undefined;
  note = '';
  /** When the newest first page was asked for, in epoch milliseconds; undefined until it has come. */
  askedAt?: number = undefined;
  isAsking = false;
  /** The page whose request has failed. */
  failed?: number = undefined;
  /** What the server said to it, when it has answered and refused. */
  refusal?: string = undefined;
  /** When that was, in epoch milliseconds. */
  refusedAt?: number = undefined;
  /** Pages received, and pages that there are. */
  private received = 0;
  private last = 0;
  /** Counts the starts: answers to questions from before the newest are dropped. */
  private start = 0;
  /** The page that was asked for last stands behind the others; else it takes their place. */
  private joins = false;
  /** The list that was asked for last may be in sight already. */
  private stays = false;
  /** Counts the lists: rows that take the place of others begin a new one. */
  list = 0;

  constructor(private readonly ask: AskPage<Row>) {
    makeObservable<Pages<Row>, 'received' | 'last'>(this, {
      rows: observableRef,
      total: observableRef,
      note: observableRef,
      askedAt: observableRef,
      isAsking: observableRef,
      failed: observableRef,
      refusal: observableRef,
      refusedAt: observableRef,
      received: observableRef,
      last: observableRef,
    });
  }

  get hasMore() {
    return this.received < this.last;
  }

  /** The next page would replace those in sight, so the borrower is asked first. */
  get isFull() {
    return this.hasMore && this.received % IN_A_ROW === 0;
  }

  /**
   * Starts over with the first page. With `stays`, a list that comes back as it was stays where it is: under his finger
   * lies the same row.
   */
  restart = ({ stays = false } = {}): Promise<void> => {
    this.start += 1;
    this.isAsking = false;
    this.stays = stays;
    return this.load(1, false);
  };

  /** For the end of the list coming near: the next page joins the others. After a failure the borrower decides. */
  next = (): void => {
    if (this.hasMore && !this.isFull && !this.failed) void this.load(this.received + 1, true);
  };

  /** For "Muat Lebih Banyak": the next page takes the place of the others. */
  more = () => this.load(this.received + 1, false);

  /** Asks once more for the page that has failed. */
  again = () => this.load(this.failed ?? 1, this.joins);

  /** One of the rows has changed. */
  renew(old: Row, row: Row): void {
    runInAction(() => {
      this.rows = this.rows.map(other => (other === old ? row : other));
    });
  }

  private async load(pageNumber: number, joins: boolean): Promise<void> {
    if (this.isAsking) return;
    const { start } = this;
    const askedAt = Date.now();
    this.joins = joins;
    runInAction(() => Object.assign(this, { isAsking: true, failed: undefined }));
    const found = await this.ask(pageNumber).catch(() => undefined);
    const page = unlessRefused(found);
    if (start !== this.start) return;
    runInAction(() => {
      this.isAsking = false;
      this.refusal = found instanceof Refusal ? found.message : undefined;
      this.refusedAt = found instanceof Refusal ? Date.now() : undefined;
      if (page && pageNumber === 1) this.askedAt = askedAt;
      if (page) this.take(page, pageNumber);
      else this.failed = pageNumber;
    });
  }

  private take({ rows, total, limit, note = '' }: ListPage<Row>, pageNumber: number): void {
    // An empty page is the last, whatever the count says.
    const last = rows.length > 0 && limit > 0 ? Math.ceil(total / limit) : pageNumber;
    // Of several pages the others may have changed.
    const isWhole = Math.max(last, this.last) <= 1;
    if (!this.stays || !isWhole || !compareStructural(rows, this.rows)) {
      this.rows = this.joins ? [...this.rows, ...rows] : rows;
      if (!this.joins) this.list += 1;
    }
    this.received = pageNumber;
    this.last = last;
    this.total = total;
    this.note = note;
  }
}

/** What a `PagedList` draws: one list, or several as one. */
export type PagesInSight<Row> = Omit<Pages<Row>, 'refusedAt' | 'askedAt' | 'renew'>;

/** Loads the first page when the screen opens. Give the result to a `PagedList`. */
export function usePages<Row>(ask: AskPage<Row>): Pages<Row> {
  const newest = useRef(ask);
  newest.current = ask;
  const [pages] = useState(() => new Pages<Row>(pageNumber => newest.current(pageNumber)));
  useEffect(() => void pages.restart(), [pages]);
  return pages;
}

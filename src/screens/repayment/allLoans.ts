import { makeObservable, observableRef, reaction, when } from 'mobx';
import { Pages, type PagesInSight } from '../../components/PagedList/usePages';
import type { ServerId } from '../../core/received';
import { createLoanNavigatorStore } from '../../core/stores/createLoanNavigatorStore';
import { loginStore } from '../../core/stores/loginStore';
import { askPage } from '../../features/askPage';
import { loanIds } from '../../features/products/listedProducts';
import { populateMenu } from '../../features/products/populateMenu';
import { Endpoints } from '../../network/endpoints';
import { listOf } from '../../network/readAnswer';
import { type ActiveLoan, readActiveLoan } from './activeLoan';

type LoanPages = Pages<ActiveLoan>;
const isOnItsWay = ({ total, failed }: LoanPages) => total === undefined && failed === undefined;
const isThere = ({ total, failed }: LoanPages) => total !== undefined && failed !== 1;

const areProductsKnown = () => createLoanNavigatorStore.listMenuKelvoraWithProvider !== null;
/** For a home that has failed to. */
const loadProducts = () => void (areProductsKnown() || populateMenu());

/** How long a product that hangs holds up the word on the others, in milliseconds. */
const PATIENCE = 5000;

/**
 * His running loans. The server lists one product at a time, so each has a list of its own, and `inSight` makes one of
 * them: on top the product in progress. What has come is shown, and unless it is all, the list says so.
 */
export class AllLoans {
  private lists = new Map<string, LoanPages>();
  private isLate = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly ownId: ServerId) {
    makeObservable<AllLoans, 'lists' | 'isLate'>(this, { lists: observableRef, isLate: observableRef });
  }

  /** Those of the product in progress; nothing while the very first start doesn't know its id yet. */
  get own(): LoanPages | undefined {
    return this.lists.get(String(this.ownId));
  }

  /** Nobody can say yet whether this is all. */
  get isComing() {
    return !this.isLate && (!areProductsKnown() || !this.lists.size || [...this.lists.values()].some(isOnItsWay));
  }

  /** Asks for each product as soon as it is known. Gives what ends it. */
  start(): () => void {
    this.giveTime();
    const stops = [
      reaction(
        () => [this.ownId, ...loanIds()],
        ids => this.ask(ids),
        { fireImmediately: true },
      ),
      when(() => !this.own || !isOnItsWay(this.own), loadProducts),
      () => clearTimeout(this.timer),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }

  private ask(ids: ServerId[]): void {
    const lists = new Map(this.lists);
    for (const id of ids) {
      // What names a number here may be a text there.
      if (id === null || lists.has(String(id))) continue;
      lists.set(String(id), new Pages(pageNumber => this.askLoans(id, pageNumber)));
    }
    const news = [...lists.values()].slice(this.lists.size);
    if (!news.length) return;
    this.lists = lists;
    this.giveTime();
    for (const list of news) void list.restart();
  }

  private askLoans = (loanProductId: ServerId, pageNumber: number) =>
    askPage(
      Endpoints.BORROWER_ACTIVE_LOAN_LIST,
      { username: loginStore.telephone, loanProductId, pageNumber },
      listOf(readActiveLoan),
      { quiet: true },
    );

  private giveTime(): void {
    clearTimeout(this.timer);
    this.isLate = false;
    this.timer = setTimeout(() => {
      this.isLate = true;
    }, PATIENCE);
  }

  /** For a `PagedList`. */
  get inSight(): PagesInSight<ActiveLoan> {
    const { own, isComing } = this;
    const lists = [...this.lists.values()];
    const rows = lists.flatMap(list => list.rows);
    // The one whose next page comes next.
    const growing = lists.find(({ hasMore }) => hasMore);
    const isWhole = areProductsKnown() && lists.every(isThere);
    const missing = isWhole ? lists.find(({ failed }) => failed)?.failed : 1;
    const failed = isComing ? undefined : missing;
    const askAll = async (ask: (list: LoanPages) => unknown) => {
      this.giveTime();
      loadProducts();
      await Promise.all(lists.map(ask));
    };
    return {
      rows,
      list: own?.list ?? 0,
      total: rows.length,
      note: own?.note ?? '',
      isAsking: isComing || lists.some(({ isAsking }) => isAsking),
      failed,
      refusal: failed === own?.failed ? own?.refusal : undefined,
      hasMore: growing !== undefined || (isComing && rows.length > 0),
      isFull: growing?.isFull ?? false,
      next: () => growing?.next(),
      more: async () => growing?.more(),
      restart: () => askAll(list => list.restart()),
      again: () => askAll(list => list.failed && list.again()),
    };
  }
}

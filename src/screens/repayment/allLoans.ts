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

/** The server lists the running loans of one product at a time. */
export const askLoans = (loanProductId: ServerId, pageNumber: number, telling?: { quiet: true }) =>
  askPage(
    Endpoints.BORROWER_ACTIVE_LOAN_LIST,
    { username: loginStore.telephone, loanProductId, pageNumber },
    listOf(readActiveLoan),
    telling,
  );

type LoanPages = Pages<ActiveLoan>;
const isOnItsWay = ({ total, failed }: LoanPages) => total === undefined && failed === undefined;
const isThere = ({ total, failed }: LoanPages) => total !== undefined && failed !== 1;

const areProductsKnown = () => createLoanNavigatorStore.listMenuKelvoraWithProvider !== null;
/** For a home that has failed to. */
const loadProducts = () => void (areProductsKnown() || populateMenu());

/** How long a product that hangs holds up the word on the others, in milliseconds. */
const PATIENCE = 5000;

/**
 * The running loans of all products as one list: on top those of the one in progress, which are loaded as any list, below
 * them those of the others. What has come is shown, and unless it is all, the list says so.
 */
export class AllLoans implements PagesInSight<ActiveLoan> {
  private others = new Map<string, LoanPages>();
  private isLate = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly own: LoanPages,
    private readonly ownId: () => ServerId,
  ) {
    makeObservable<AllLoans, 'others' | 'isLate'>(this, { others: observableRef, isLate: observableRef });
  }

  /** Asks for the other products as soon as they are known. Gives what ends it. */
  start(): () => void {
    this.giveTime();
    const stops = [
      reaction(loanIds, ids => this.askOthers(ids), { fireImmediately: true }),
      when(() => !isOnItsWay(this.own), loadProducts),
      () => clearTimeout(this.timer),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }

  private askOthers(ids: ServerId[]): void {
    const own = this.ownId();
    // Any of them might be the one in progress.
    if (own === null) return;
    const news = ids.filter(id => String(id) !== String(own) && !this.others.has(String(id)));
    if (!news.length) return;
    this.giveTime();
    const asked = news.map(id => [String(id), new Pages(page => askLoans(id, page, { quiet: true }))] as const);
    this.others = new Map([...this.others, ...asked]);
    for (const [, pages] of asked) void pages.restart();
  }

  private giveTime(): void {
    clearTimeout(this.timer);
    this.isLate = false;
    this.timer = setTimeout(() => {
      this.isLate = true;
    }, PATIENCE);
  }

  private get lists() {
    return [this.own, ...this.others.values()];
  }

  /** The one whose next page comes next. */
  private get growing() {
    return this.lists.find(({ hasMore }) => hasMore);
  }

  /** Nobody can say yet whether this is all. */
  get isComing() {
    return !this.isLate && (!areProductsKnown() || this.lists.some(isOnItsWay));
  }

  get rows() {
    return this.lists.flatMap(({ rows }) => rows);
  }

  get list() {
    return this.own.list;
  }

  get total() {
    return this.own.total;
  }

  get note() {
    return this.own.note;
  }

  get isAsking() {
    return this.isComing || this.lists.some(({ isAsking }) => isAsking);
  }

  get hasMore() {
    return this.growing !== undefined || (this.isComing && this.rows.length > 0);
  }

  get isFull() {
    return this.growing?.isFull ?? false;
  }

  get failed() {
    if (this.isComing) return undefined;
    const isWhole = areProductsKnown() && this.lists.every(isThere);
    return isWhole ? this.lists.find(({ failed }) => failed)?.failed : 1;
  }

  get refusal() {
    return this.failed === this.own.failed ? this.own.refusal : undefined;
  }

  restart = async (): Promise<void> => {
    this.giveTime();
    loadProducts();
    await Promise.all(this.lists.map(list => list.restart()));
  };

  /** Asks once more for all that is missing. */
  again = async (): Promise<void> => {
    this.giveTime();
    loadProducts();
    const missing = this.lists.filter(list => list.failed || isOnItsWay(list));
    await Promise.all(missing.map(list => (list.failed ? list.again() : list.restart())));
  };

  next = (): void => this.growing?.next();
  more = async (): Promise<void> => this.growing?.more();
}

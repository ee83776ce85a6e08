/*
 * Keeps the message boards of each account and answers the requests to list, read, answer and
 * delete them. An account starts with a number of boards that depends on its state, and the
 * handlers then change those boards in place. Posts stay sorted by time, and whatever looks at
 * them goes through arrived, which hides those whose time is yet to come. That is how an automatic
 * answer appears later without a timer. Reading a board moves its readUntil forward, and from that
 * the unread count follows.
 */
import { randomUUID } from 'node:crypto';
import { Endpoints as E } from '../../src/network/endpoints';
import { asList, asNumber, asText } from '../../src/network/readAnswer';
import type { Account } from '../accounts';
import { type Area, signedIn } from '../area';
import { refusal, reply } from '../reply';
import { stateOf } from '../world';

const PAGE = 10;
const SERVICE = 'CS Kelvora';
/**
 * Milliseconds between a user's post and the automatic answer to it.
 */
const ANSWER_AFTER = 4_000;
const HOUR = 60 * 60_000;

interface Post {
  from: string;
  text: string;
  /** Posts of the future are not there yet: so an answer comes by itself. */
  time: number;
}

interface Board {
  id: string;
  subject: string;
  isReadOnly: boolean;
  posts: Post[];
  readUntil: number;
}

/**
 * Shifts the time by seven hours and cuts off the zone, which gives the clock of Jakarta: 20:00
 * UTC becomes 03:00 of the next day.
 */
const local = (time: number) => new Date(time + 7 * HOUR).toISOString().slice(0, 19);
/**
 * Takes the unshifted time, since timeZone does the conversion here.
 */
const day = (time: number) =>
  new Date(time).toLocaleDateString('id-ID', {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
    timeZone: 'Asia/Jakarta',
  });

/**
 * The last entry is the one that board gives a long history, so its place in the list matters.
 */
const subjects: [string, string, boolean][] = [
  [
    'Selamat datang di Kelvora',
    'Terima kasih sudah bergabung. Balas pesan ini bila ada yang ingin Anda tanyakan.',
    false,
  ],
  ['Jaga kerahasiaan PIN Anda', 'Petugas kami tidak pernah meminta PIN, kata sandi atau kode OTP.', true],
  ['Jadwal pemeliharaan sistem', 'Aplikasi tidak dapat dipakai Minggu dini hari pukul 01.00 sampai 03.00.', true],
  [
    'Permohonan perubahan nomor rekening untuk pencairan pinjaman tunai Anda',
    'Rekening baru Anda sudah kami catat. Ketentuan lengkapnya ada di https://kelvora.example/bantuan/rekening/perubahan-nomor-rekening-pencairan?bahasa=id.',
    false,
  ],
];

/** What was said before the last post of a long conversation, by turns. */
const history: [question: string, answer: string][] = [
  ['Selamat pagi, saya ingin mengganti rekening pencairan.', 'Selamat pagi. Rekening baru Anda di bank mana?'],
  ['Bank Pravenko, atas nama saya sendiri.', 'Baik. Apakah nomor rekeningnya sudah Anda isi di menu data bank?'],
  ['Sudah, tapi masih tertulis yang lama.', 'Perubahan terlihat setelah kami periksa, paling lama satu hari kerja.'],
  ['Apakah pinjaman saya tertunda karena ini?', 'Tidak. Pencairan tetap berjalan sesuai jadwal.'],
  ['Terima kasih.', 'Sama-sama.'],
];

function board(index: number, time: number, telephone: string): Board {
  const [subject, text, isReadOnly] = subjects[index % subjects.length] ?? ['', '', true];
  const posts: Post[] = [{ from: SERVICE, text, time }];
  // Puts ten earlier posts, seven hours apart, before the last one: the oldest is 70 hours older
  // than it, the youngest 7. The order by time holds from the start.
  if (index % subjects.length === subjects.length - 1) {
    const earlier = history.flatMap(([question, answer]) => [
      { from: telephone, text: question },
      { from: SERVICE, text: answer },
    ]);
    posts.unshift(...earlier.map((post, at) => ({ ...post, time: time - (earlier.length - at) * 7 * HOUR })));
  }
  // Just the newest board, index 0, starts unread. For the others readUntil equals the time of
  // their last post, and unread counts later ones alone.
  return { id: randomUUID(), subject, isReadOnly, posts, readUntil: index ? time : 0 };
}

const amounts: Record<string, number> = { nothing: 0, noPin: 0, new: 1, manyMessages: 2_000 };

/**
 * States without an entry get 12 boards, five hours apart. The "??" keeps the zeros of the table,
 * which "||" would turn into 12.
 */
const inboxOf = stateOf((account: Account) => ({
  boards: Array.from({ length: amounts[account.state] ?? 12 }, (_, index) =>
    board(index, Date.now() - index * 5 * HOUR, account.telephone),
  ),
}));

const arrived = ({ posts }: Board) => posts.filter(({ time }) => time <= Date.now());
/**
 * Relies on posts being sorted by time. A board without arrived posts gives 0 and sorts last.
 */
const lastOf = (board: Board) => arrived(board).at(-1)?.time ?? 0;
const unread = (board: Board) =>
  arrived(board).filter(({ from, time }) => from === SERVICE && time > board.readUntil).length;

export const unreadOf = (account: Account): number =>
  inboxOf(account).boards.reduce((sum, board) => sum + unread(board), 0);

const boardOf = (account: Account, id: unknown) => inboxOf(account).boards.find(board => board.id === asText(id));

/** A page of boards, newest first, in groups of one date. */
function pageOf(account: Account, page: number) {
  // Sorts a copy, so the stored order stays as it was.
  const boards = [...inboxOf(account).boards].sort((one, other) => lastOf(other) - lastOf(one));
  const groups = new Map<string, unknown[]>();
  for (const board of boards.slice((page - 1) * PAGE, page * PAGE)) {
    const last = arrived(board).at(-1);
    const date = day(lastOf(board));
    const group = groups.get(date) ?? [];
    // The Map keeps the order in which dates first come up, so the groups run from newest to
    // oldest as the boards do. A date that goes on past the tenth board opens a group on the next
    // page too.
    groups.set(date, group);
    group.push({
      messageBoardId: board.id,
      fromUser: last?.from ?? SERVICE,
      subject: board.subject,
      lastMessage: last?.text ?? '',
      lastMessageDateTime: local(lastOf(board)),
      unreadMsg: unread(board),
      isReadOnly: board.isReadOnly,
    });
  }
  return {
    messageGroupByDateLists: [...groups].map(([onDate, messageBoardLists]) => ({ onDate, messageBoardLists })),
    limit: PAGE,
    numberOfMessage: boards.length,
  };
}

export const inbox: Area = {
  [E.CHAT_MESSAGELIST_PAGGING]: signedIn(({ account, data }) =>
    reply({ data: pageOf(account, Math.max(1, asNumber(data.pageNumber) ?? 1)) }),
  ),
  [E.CHAT_MESSAGEPOSTLIST]: signedIn(({ account, data }) => {
    const board = boardOf(account, data.messageBoardId);
    if (!board) return refusal('Pesan tidak ditemukan.');
    // An automatic answer still under way has a later time than this, so it will count as unread
    // once it arrives.
    board.readUntil = Date.now();
    const posts = arrived(board).map(({ from, text, time }) => ({
      fromUser: from,
      messageBoardPost: text,
      messageDateTime: local(time),
    }));
    // Newest first: the app draws them the other way round.
    return reply({ data: posts.reverse() });
  }),
  [E.CHAT_SENDMESSAGEPOST]: signedIn(({ account, data, world }) => {
    const board = boardOf(account, data.messageBoardId);
    const text = asText(data.message);
    if (!board) return refusal('Pesan tidak ditemukan.');
    if (board.isReadOnly) return refusal('Pesan ini tidak dapat dibalas.');
    if (!text.trim()) return refusal('Pesan tidak boleh kosong.');
    const answer = 'Terima kasih atas pesan Anda. Petugas kami akan membantu Anda secepatnya.';
    board.posts.push(
      { from: account.telephone, text, time: Date.now() },
      { from: SERVICE, text: answer, time: Date.now() + ANSWER_AFTER },
    );
    // A second message within four seconds comes before the answer to the first. Sent at 0 and 1
    // s, the posts must stand at 0, 1, 4 and 5 s, or the last post would be the wrong one.
    board.posts.sort((one, other) => one.time - other.time);
    world.effects.push({ kind: 'messagePosted', telephone: account.telephone, board: board.id });
    return reply();
  }),
  [E.CHAT_DELETE]: signedIn(({ account, data, world }) => {
    const ids = new Set(asList(data.messageBoardId).map(asText));
    const inbox = inboxOf(account);
    const kept = inbox.boards.filter(({ id }) => !ids.has(id));
    if (!ids.size) return refusal('Pilih pesan yang akan dihapus.');
    // What is gone already is a success: the app asks again when the first answer was lost.
    if (kept.length < inbox.boards.length)
      world.effects.push({
        kind: 'messagesDeleted',
        telephone: account.telephone,
        amount: inbox.boards.length - kept.length,
      });
    inbox.boards = kept;
    return reply();
  }),
};

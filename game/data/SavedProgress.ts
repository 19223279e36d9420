import { attempt } from '../../engine/errors.ts';
import { storage } from '../../engine/storage.ts';
import { switches } from '../common/switches.ts';
import { tellApp } from '../MyPlatform/shell.ts';
import { has } from '../SdkConfig.ts';
import { AudioManager } from '../services/AudioManager.ts';
import { MyMsgCtl } from '../services/MyMsgCtl.ts';
import { notices } from '../services/notices.ts';
import { ServerData, type ServerKey } from './ServerData.ts';
import { checkField, FIELDS, type FieldName, firstValues, readField, type Saved, writeField } from './savedFields.ts';

const NAMES = Object.keys(FIELDS) as FieldName[];

/** Names that the iOS app knows a field by, where they are not its own with a "_" before it. */
const APP_NAMES: Partial<Record<FieldName, string>> = { resetLvArr2: '_resetLvArr', useLocTimeFlag: 'useLocTimeFlag' };
const appName = (name: FieldName) => APP_NAMES[name] ?? `_${name}`;

const SERVER_KEYS: ReadonlySet<string> = new Set<ServerKey>([
  'unlockLvArr',
  'unlockAllInfo',
  'passLvList',
  'getFreeKey',
  'buildInfoList',
  'limitedTimePack',
]);

interface AppPage {
  iOSSendUserMsg?: (record: unknown) => void;
}

/** A change that can be made again. */
interface Deed {
  readonly name: FieldName;
  readonly next: (value: never) => unknown;
}

/**
 * The fields and where they are kept: each in its own item of the device's storage, or all together by the iOS app.
 * The game may be open in two tabs. So a change begins with what the other one has stored meanwhile.
 */
export abstract class SavedProgress {
  protected saved: Saved = firstValues();
  /** The iOS app has told what it keeps. Until then nothing is sent: it would overwrite that. */
  iosLoadDataDone = false;
  /** The texts as this tab last saw them. */
  readonly #seen = new Map<FieldName, string>();
  /** Fields that the storage would not take. They are tried again with every change. */
  readonly #unsaved = new Set<FieldName>();
  /** The player knows that the storage is full. */
  #hasWarned = false;
  /** A record of the iOS app that this edition cannot read. It goes back with every new one: a later edition may. */
  #unread: string | undefined;
  /** The player's deeds while the app's record was still on its way, in their order. */
  #meanwhile: Deed[] | undefined;

  /** Called once the fields are there. */
  protected abstract afterLoading(): void;

  loadData(): void {
    if (has('progressInApp')) {
      (globalThis as AppPage).iOSSendUserMsg = record => this.#takeAppRecord(record);
    } else {
      for (const name of NAMES) this.catchUp(name);
      this.iosLoadDataDone = true;
    }
    this.afterLoading();
  }

  /** Takes over what another tab has stored. */
  catchUpAll(): void {
    for (const name of NAMES) this.catchUp(name);
  }

  /** Applies the player's settings, for screens and levels. */
  applySwitches(): void {
    const { musicSwitch, soundSwitch, ErrorToEnd } = this.saved;
    AudioManager.instance.isMusicOn = musicSwitch === 1;
    AudioManager.instance.isAudioOn = soundSwitch === 1;
    switches.game_musicOpen = musicSwitch;
    switches.game_audioOpen = soundSwitch;
    switches.isStrict = ErrorToEnd === 1;
  }

  getSaveKey(name: string): string {
    return `progress_${name}`;
  }

  // ---- changes -------------------------------------------------------------------------------------

  /** Changes a field and keeps it. Gives the new value. */
  protected change<K extends FieldName>(name: K, next: (value: Saved[K]) => Saved[K]): Saved[K] {
    this.catchUp(name);
    this.#meanwhile?.push({ name, next });
    const value = next(this.saved[name]);
    this.install(name, value);
    if (SERVER_KEYS.has(name)) ServerData.GetInstance().checkSaveServerData(name as ServerKey, writeField(name, value));
    return value;
  }

  /** The same without telling the game-data server. */
  protected install<K extends FieldName>(name: K, value: Saved[K]): void {
    this.saved[name] = value;
    this.saveData(name, writeField(name, value));
  }

  protected catchUp(name: FieldName): void {
    if (has('progressInApp') || this.#unsaved.has(name)) return;
    const stored = read(this.getSaveKey(name));
    if (!stored || stored === this.#seen.get(name)) return;
    this.#seen.set(name, stored);
    const value = readField(name, stored);
    if (value === undefined) console.warn(`the saved "${name}" cannot be read and begins anew: ${stored.slice(0, 80)}`);
    else Object.assign(this.saved, { [name]: value });
  }

  /** Keeps a field's text. An iOS app gets the whole record each time. */
  saveData(name: FieldName, text: string): void {
    if (has('progressInApp')) {
      if (this.iosLoadDataDone) this.#sendToApp();
      return;
    }
    for (const other of this.#unsaved) this.#store(other, writeField(other, this.saved[other]));
    this.#store(name, text);
    if (this.#unsaved.size === 0) this.#hasWarned = false;
    else if (!this.#hasWarned && notices.root) {
      this.#hasWarned = true;
      notices.root.showTipsUI('手机存储满了，进度可能保存不了', 3);
    }
  }

  #store(name: FieldName, text: string): void {
    try {
      storage.setItem(this.getSaveKey(name), text);
      this.#seen.set(name, text);
      this.#unsaved.delete(name);
    } catch (error) {
      if (!this.#unsaved.has(name)) console.warn(`"${name}" cannot be saved:`, error);
      this.#unsaved.add(name);
    }
  }

  // ---- the iOS app ---------------------------------------------------------------------------------

  serializeAll(): string {
    const fields = Object.fromEntries(NAMES.map(name => [appName(name), this.saved[name]]));
    return JSON.stringify({ ...fields, ...(this.#unread !== undefined && { unread: this.#unread }) });
  }

  /** Takes over a record that `serializeAll` has made. What is missing or damaged in it stays as it is. */
  updatetUserVo(text: string): void {
    const record = JSON.parse(text) as Readonly<Record<string, unknown>>;
    if (typeof record.unread === 'string') this.#unread = record.unread;
    for (const name of NAMES) {
      const value = checkField(name, record[appName(name)]);
      if (value !== undefined) Object.assign(this.saved, { [name]: value });
    }
  }

  /** The player begins without the app's record. Should it come yet, he loses nothing of what he does until then. */
  startWithoutRecord(): void {
    if (!this.iosLoadDataDone) this.#meanwhile = [];
  }

  /** Does again upon the record what was done without it. Which order of levels he plays, and what happens once, it knows. */
  #catchUpWithPlayer(done: readonly Deed[]): void {
    const { flagData, lastType1Name } = this.saved;
    for (const { name, next } of done) Object.assign(this.saved, { [name]: next(this.saved[name] as never) });
    this.saved.flagData = { ...this.saved.flagData, ...flagData };
    this.saved.lastType1Name = lastType1Name || this.saved.lastType1Name;
  }

  #sendToApp(): void {
    const record = this.serializeAll();
    console.info('## saveDate newdata: ', record);
    attempt(() => tellApp(`saveUserData-${record}`));
  }

  /** The app says 0 when it keeps nothing yet. */
  #takeAppRecord(record: unknown): void {
    console.info('## iOSSendUserMsg str:', record);
    const meanwhile = this.#meanwhile;
    this.#meanwhile = undefined;
    if (meanwhile) this.saved = { ...firstValues(), openGameCount: 1 };
    if (record && String(record) !== '0') {
      console.info('## data: ', record);
      try {
        this.updatetUserVo(String(record));
      } catch (error) {
        this.#unread = String(record);
        console.error('the record of the iOS app cannot be read, so the game begins anew:', error);
      }
    }
    if (meanwhile) {
      this.afterLoading(); // a new day begins before today's deeds are done again
      this.#catchUpWithPlayer(meanwhile);
    }
    this.change('openGameCount', count => count + 1);
    this.iosLoadDataDone = true;
    this.applySwitches();
    this.afterLoading();
    if (!meanwhile) return;
    this.#sendToApp();
    MyMsgCtl.GetInstance().emit('unlockAllLvDone'); // lists of levels look again
  }
}

/** A browser may refuse even to look. */
function read(key: string): string | null {
  try {
    return storage.getItem(key);
  } catch {
    return null;
  }
}

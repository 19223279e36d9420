import { clock } from '../../engine/clock.ts';
import { has, MyConstans } from '../SdkConfig.ts';
import { getDate } from '../services/MyTool.ts';
import { PlayerRecord } from './PlayerRecord.ts';
import type { ServerKey } from './ServerData.ts';
import { ServerTimeDate } from './ServerTimeDate.ts';
import { checkField, readField, type Saved, writeField } from './savedFields.ts';

type Period = Saved['unlockAllInfo'];
const NO_PERIOD: Period = [0, -1];

/** Where the device remembers what the server last had of a field that also goes back. */
const SERVED = `${MyConstans.projectName}_served`;

const alive = (period: Period): Period => {
  const [, start] = period;
  return start !== -1 && clock.now() - start > MyConstans.num_allUnlockLvAllTime * 1000 ? NO_PERIOD : period;
};
/** A running period counts more than any steps towards one. */
const farther = (a: Period, b: Period): Period => (b[1] > a[1] || (b[1] === a[1] && b[0] > a[0]) ? b : a);

/**
 * Takes in what the game-data server has kept. That may be older than what is here, or come from the player's other
 * phone. So the two are joined: nothing that was reached is lost, and no gift comes twice.
 */
export abstract class ServedRecord extends PlayerRecord {
  setUnlockLvArr(served: unknown): void {
    this.#join('unlockLvArr', served, (here, there) => [...new Set([...there, ...here])]);
  }

  setPassLvList(served: unknown): void {
    const known = this.getPassLvCount();
    this.#join('passLvList', served, (here, there) => ({ ...there, ...here }));
    if (this.getPassLvCount() === known) return;
    const inStories = Object.values(this.saved.plotData).reduce((sum, { passLv }) => sum + passLv, 0);
    this.change('mainPassLvCount', count => Math.max(count, this.getPassLvCount() - inStories));
  }

  setGetFreeKeyByStr(served: unknown): void {
    this.#join('getFreeKey', served, Math.max);
  }

  setBuildInfoList(served: unknown): void {
    this.#join('buildInfoList', served, (here, there) => {
      const both = Object.entries(there).map(([id, { wait, done }]) => {
        const own = here[id] ?? { wait: 0, done: 0 };
        return [id, { wait: Math.max(own.wait, wait), done: Math.max(own.done, done) }] as const;
      });
      return { ...here, ...Object.fromEntries(both) };
    });
  }

  /** The steps begin anew after each period: a copy that nobody has touched since then must not bring old ones back. */
  setUnlockAllInfo(served: unknown): void {
    const before = this.getFlagData(SERVED)?.unlockAllInfo;
    this.#join('unlockAllInfo', served, (here, there) =>
      writeField('unlockAllInfo', there) === before ? here : farther(alive(here), alive(there)),
    );
  }

  /** A pack belongs to its day. */
  setLimitedTimePack(served: unknown): void {
    const today = this.today();
    this.#join('limitedTimePack', served, (here, there) => {
      if (here.day === there.day) return { ...here, get: Math.max(here.get, there.get) };
      return there.day === today || here.day === 0 ? there : here; // a new phone has no day yet
    });
  }

  textOf(key: ServerKey): string {
    return writeField(key, this.saved[key]);
  }

  /** The server has this text now. */
  noteServed(key: ServerKey, text: string): void {
    if (key === 'unlockAllInfo') this.setFlagData(SERVED, { unlockAllInfo: text });
  }

  /** The day of the month. Where a server tells it, nobody knows it without him: days come as fast as a clock is turned. */
  protected today(): number | undefined {
    const served = ServerTimeDate.GetInstance().getDay();
    if (served !== -1) return served;
    return has('servedProgress') ? undefined : getDate();
  }

  #join<K extends ServerKey>(name: K, served: unknown, join: (here: Saved[K], there: Saved[K]) => Saved[K]): void {
    const there = typeof served === 'string' ? readField(name, served) : checkField(name, served);
    if (there !== undefined) this.change(name, here => join(here, there));
  }
}

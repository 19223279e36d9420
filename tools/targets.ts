import { PLATFORM, type Target } from '../game/SdkConfig.ts';
import { nearest } from '../workshop/kit/names.ts';

/** The names of all hosts and their editions. */
export const TARGETS = Object.keys(PLATFORM).filter((name): name is Target => !/^\d/.test(name));

/** Ends the command with the word that was perhaps meant: a host's name, or one of the `others`. */
export function failAt(unknown: string, others: readonly string[] = []): never {
  const isAlike = (name: string) => name.toLowerCase() === unknown.toLowerCase();
  const meant = TARGETS.find(isAlike) ?? nearest(unknown, [...TARGETS, ...others]);
  const help = meant ? `Did you mean ${meant}?` : 'All names are in game/SdkConfig.ts.';
  console.error(`There is no host "${unknown}". ${help}`);
  process.exit(1);
}

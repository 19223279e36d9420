// Files of the game, by address. Where they come from is put in from outside: the network in a browser, the workshop in tests.

import type { Clip } from './audio.ts';
import type { Texture } from './picture.ts';
import { parsePropertyList } from './property-list.ts';

/** Calls that a device must offer to read files. A file that cannot be had fails the promise. */
export interface Files {
  text(address: string): Promise<string>;
  texture(address: string): Promise<Texture>;
  sound(address: string): Promise<Clip>;
}

const NO_FILES: Files = {
  text: address => Promise.reject(new Error(`no files here, so no ${address}`)),
  texture: address => Promise.reject(new Error(`no files here, so no ${address}`)),
  sound: address => Promise.reject(new Error(`no files here, so no ${address}`)),
};

class Assets {
  files: Files = NO_FILES;
  /** The ending of the pictures that come with prefabs. Pages have smaller ones than old phones can read. */
  pictures: 'png' | 'webp' = 'png';
  #loading = 0;

  text(address: string): Promise<string> {
    return this.#follow(this.files.text(address));
  }

  async json<T>(address: string): Promise<T> {
    return JSON.parse(await this.text(address)) as T;
  }

  /** A property list as a record. */
  async propertyList(address: string): Promise<Record<string, unknown>> {
    return parsePropertyList(await this.text(address));
  }

  texture(address: string): Promise<Texture> {
    return this.#follow(this.files.texture(address));
  }

  sound(address: string): Promise<Clip> {
    return this.#follow(this.files.sound(address));
  }

  /** Work that belongs to a load, such as fetching code: tests wait for it. */
  during<T>(work: Promise<T>): Promise<T> {
    return this.#follow(work);
  }

  /** How many loads are under way. */
  get loading(): number {
    return this.#loading;
  }

  async #follow<T>(load: Promise<T>): Promise<T> {
    this.#loading++;
    try {
      return await load;
    } finally {
      this.#loading--;
    }
  }
}

export const assets = new Assets();

// The JSON text of a figure as drawing programs export it in the Spine format, in both of its generations: up to 3.8 and from 4.0.

/** A moment of a movement. `curve` tells how the values go on to those of the next one: evenly when it is missing. */
export interface KeyFile {
  readonly time?: number;
  /** Up to 3.8 the first of four shares, or all four; from 4.0 two places (time, value) for each of the values. */
  readonly curve?: 'stepped' | number | readonly number[];
  readonly c2?: number;
  readonly c3?: number;
  readonly c4?: number;
  readonly [value: string]: unknown;
}

export interface BoneFile {
  readonly name: string;
  readonly parent?: string;
  readonly length?: number;
  readonly x?: number;
  readonly y?: number;
  readonly rotation?: number;
  readonly scaleX?: number;
  readonly scaleY?: number;
  readonly shearX?: number;
  readonly shearY?: number;
  /** The parts of its parent's transform that it takes over. */
  readonly transform?: string;
  readonly inherit?: string;
  /** Only there while a skin that names it is worn. */
  readonly skin?: boolean;
}

export interface SlotFile {
  readonly name: string;
  readonly bone: string;
  /** The attachment that it shows at rest. */
  readonly attachment?: string | null;
  readonly color?: string;
  /** Of the dark parts of its picture. */
  readonly dark?: string;
  readonly blend?: string;
}

/** A picture ("region"), a picture with an outline of its own ("mesh"), and shapes that are not seen. */
export interface AttachmentFile {
  readonly type?: string;
  /** The region in the atlas, when it has another name than the attachment. */
  readonly path?: string;
  readonly name?: string;
  readonly x?: number;
  readonly y?: number;
  readonly rotation?: number;
  readonly scaleX?: number;
  readonly scaleY?: number;
  readonly width?: number;
  readonly height?: number;
  readonly color?: string;
  readonly uvs?: readonly number[];
  readonly triangles?: readonly number[];
  readonly vertices?: readonly number[];
  readonly vertexCount?: number;
  /** The mesh that a linked one has its shape from. */
  readonly parent?: string;
  readonly source?: string;
  readonly skin?: string;
  /** Whether a linked mesh bends with that one. */
  readonly deform?: boolean;
  readonly timelines?: boolean;
  readonly closed?: boolean;
  readonly constantSpeed?: boolean;
  readonly lengths?: readonly number[];
  /** The last slot that a clipping shape cuts. */
  readonly end?: string;
  readonly sequence?: {
    readonly count: number;
    readonly start?: number;
    readonly digits?: number;
    readonly setup?: number;
  };
}

/** By slot and name. */
export type AttachmentsFile = Readonly<Record<string, Readonly<Record<string, AttachmentFile>>>>;

export interface SkinFile {
  readonly name: string;
  readonly attachments?: AttachmentsFile;
  readonly bones?: readonly string[];
  readonly ik?: readonly string[];
  readonly transform?: readonly string[];
  readonly path?: readonly string[];
}

/** A rule that moves bones after the animation has moved them. */
export interface ConstraintFile {
  readonly name: string;
  readonly order?: number;
  readonly skin?: boolean;
  readonly bones: readonly string[];
  /** A bone; for a path the slot that it lies in. */
  readonly target: string;
  readonly [setting: string]: unknown;
}

export interface EventFile {
  readonly int?: number;
  readonly float?: number;
  readonly string?: string;
  readonly audio?: string;
  readonly volume?: number;
  readonly balance?: number;
}

type Keys = readonly KeyFile[];
type Timelines = Readonly<Record<string, Keys>>;

export interface AnimationFile {
  readonly bones?: Readonly<Record<string, Timelines>>;
  readonly slots?: Readonly<Record<string, Timelines>>;
  readonly ik?: Readonly<Record<string, Keys>>;
  readonly transform?: Readonly<Record<string, Keys>>;
  readonly path?: Readonly<Record<string, Timelines>>;
  readonly paths?: Readonly<Record<string, Timelines>>;
  /** By skin, slot and attachment: up to 3.8 only how it bends. */
  readonly deform?: Readonly<Record<string, Readonly<Record<string, Timelines>>>>;
  readonly attachments?: Readonly<Record<string, Readonly<Record<string, Readonly<Record<string, Timelines>>>>>>;
  readonly drawOrder?: Keys;
  readonly draworder?: Keys;
  readonly events?: Keys;
}

export interface FigureFile {
  readonly skeleton?: { readonly spine?: string; readonly [about: string]: unknown };
  readonly bones: readonly BoneFile[];
  readonly slots?: readonly SlotFile[];
  readonly ik?: readonly ConstraintFile[];
  readonly transform?: readonly ConstraintFile[];
  readonly path?: readonly ConstraintFile[];
  /** A list since 3.8. */
  readonly skins?: readonly SkinFile[] | Readonly<Record<string, AttachmentsFile>>;
  readonly events?: Readonly<Record<string, EventFile>>;
  readonly animations?: Readonly<Record<string, AnimationFile>>;
}

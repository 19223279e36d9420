// The parts of PixiJS that draw pieces. Its own renderer brings filters, films, particles and more, and a player would
// download them all before the first picture.
//
// Some of what is used here and in `piece.ts` is private to PixiJS, so package.json names one exact version. After a change of it
// run `npx vitest run engine/view/view.browser.test.ts`.

import {
  AbstractRenderer,
  BackgroundSystem,
  BlendModePipe,
  ColorMaskPipe,
  GCSystem,
  GlBatchAdaptor,
  GlBufferSystem,
  GlColorMaskSystem,
  GlContextSystem,
  GlEncoderSystem,
  GlGeometrySystem,
  GlobalUniformSystem,
  GlRenderTargetSystem,
  GlShaderSystem,
  GlStateSystem,
  GlStencilSystem,
  GlTextureSystem,
  GlUniformGroupSystem,
  type Matrix,
  RendererType,
  RenderGroupPipe,
  RenderGroupSystem,
  SchedulerSystem,
  type Shader,
  UniformGroup,
  ViewSystem,
  type WebGLRenderer,
} from 'pixi.js';
import { PieceBatches, TEXTURES } from './piece.ts';

/** Others ask for it: everything is drawn to the screen at once. */
class BackBuffer {
  static extension = { name: 'backBuffer' };
  readonly useBackBuffer = false;
  destroy(): void {}
}

/** Asks WebGL 2 only for what is used: the page stands still for each answer. */
class Context extends GlContextSystem {
  protected override getExtensions(): void {
    if (this.webGLVersion === 1) super.getExtensions();
    else this.extensions = { loseContext: this.gl.getExtension('WEBGL_lose_context')! };
  }
}

/** Others find them out with a shader that is made for nothing else. */
class Limits {
  static extension = { name: 'limits' };
  readonly maxTextures = TEXTURES;
  readonly maxBatchableTextures = TEXTURES;
  destroy(): void {}
}

const SYSTEMS = [
  BackBuffer,
  BackgroundSystem,
  GlobalUniformSystem,
  ViewSystem,
  RenderGroupSystem,
  GCSystem,
  SchedulerSystem,
  Context,
  Limits,
  GlBufferSystem,
  GlTextureSystem,
  GlRenderTargetSystem,
  GlGeometrySystem,
  GlUniformGroupSystem,
  GlShaderSystem,
  GlEncoderSystem,
  GlStateSystem,
  GlStencilSystem,
  GlColorMaskSystem,
];
const PIPES = [BlendModePipe, PieceBatches, RenderGroupPipe, ColorMaskPipe];

type Hand = (gl: WebGL2RenderingContext, place: WebGLUniformLocation, value: never) => void;
/** How the values of the shader's few kinds are handed to the card. */
const HANDS: Readonly<Record<string, Hand>> = {
  'mat3x3<f32>': (gl, place, value: Matrix) => gl.uniformMatrix3fv(place, false, value.toArray(true)),
  'vec4<f32>': (gl, place, value: Float32Array) => gl.uniform4fv(place, value),
  'vec2<f32>': (gl, place, value: Float32Array) => gl.uniform2fv(place, value),
  i32: (gl, place, value: Int32Array) => gl.uniform1iv(place, value),
};
type Places = Readonly<Record<string, { readonly location: WebGLUniformLocation }>>;

// PixiJS makes such functions from text, which some hosts forbid.
Object.assign(AbstractRenderer.prototype, { _unsafeEvalCheck() {} });
Object.assign(GlUniformGroupSystem.prototype, {
  _generateUniformsSync: ({ uniformStructures }: UniformGroup, used: object) => {
    const names = Object.keys(uniformStructures).filter(name => name in used);
    return (places: Places, values: Record<string, never>, { gl }: WebGLRenderer) => {
      for (const name of names) HANDS[uniformStructures[name]!.type]!(gl, places[name]!.location, values[name]!);
    };
  },
});
Object.assign(GlShaderSystem.prototype, {
  _generateShaderSync:
    () =>
    (renderer: WebGLRenderer, { groups }: Shader) => {
      for (const { resources } of Object.values(groups))
        for (const resource of Object.values(resources))
          if (resource instanceof UniformGroup) renderer.shader.updateUniformGroup(resource);
    },
});

interface Part {
  readonly extension: { readonly name: string };
}
const named = (parts: readonly unknown[]) => (parts as Part[]).map(value => ({ name: value.extension.name, value }));

/** A renderer that draws with these pipes besides its own. */
export function rendererWith(...pipes: readonly unknown[]): WebGLRenderer<HTMLCanvasElement> {
  const config = {
    name: 'webgl',
    type: RendererType.WEBGL,
    systems: named(SYSTEMS),
    renderPipes: named([...PIPES, ...pipes]),
    renderPipeAdaptors: named([GlBatchAdaptor]),
  };
  return new (AbstractRenderer as unknown as new (how: object) => WebGLRenderer<HTMLCanvasElement>)(config);
}

export type Module = {
  id: number;
  code: string;
  /**
   * The ids of the modules that must be loaded before this one runs. Modules that are imported with
   * `import()` and have a separate script are not included.
   */
  needs: number[];
};

type Dependencies = number[] | { [place: number]: number | null; paths?: Record<number, string> };

/** The bundler writes each module as `__d(function(…){…},id,dependencies);` on a new line. */
const START = /^(?=__d\(function)/m;
const END = /\},(\d+),(\[[\w,]*\]|\{"0":[^{}]*(?:\{[^{}]*\})?\})\);$/m;

function readModule(text: string): Module {
  const end = END.exec(text);
  if (!end?.[2]) throw new Error(`The bundler wrote a module in a new way: ${text.slice(-200)}`);

  const dependencies: Dependencies = JSON.parse(end[2]);
  const late = ('paths' in dependencies && dependencies.paths) || {};
  return {
    id: Number(end[1]),
    code: text.slice(0, end.index + end[0].length),
    needs: Object.values(dependencies).filter(
      (id): id is number => typeof id === 'number' && !(id in late),
    ),
  };
}

/** Returns the modules in one script of the web export. */
export const readModules = (script: string) =>
  script
    .split(START)
    .filter((text) => START.test(text))
    .map(readModule);

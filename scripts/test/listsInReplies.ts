import { isCallExpression, type Node } from 'typescript/ast';
import { API, SymbolFlags, type Type, TypeFlags } from 'typescript/sync';

/**
 * Prints the names of the lists that replies must have, of those that the app can do without, and of all else that it reads of
 * replies. Only the compiler can tell: types are put together from others, and those of requests look alike.
 */
const names = { required: new Set(), optional: new Set(), others: new Set() };
const seen = new Set<string>();

const api = new API();
const [project] = api.createSnapshot({ openProjects: ['tsconfig.json'] }).getProjects();
if (!project) throw new Error('There is no project');
const { checker, program } = project;
for (const path of program.getRootFileNames()) {
  const file = program.getSourceFile(path);
  const hasEndpoints = /\b(injectEndpoints|createApi)\b/.test(file?.text ?? '');
  if (file && hasEndpoints && !path.includes('.test.')) readEndpoints(file);
}
api.close();
process.stdout.write(
  JSON.stringify(names, (_, value) => (value instanceof Set ? [...value] : value)),
);

function readEndpoints(node: Node) {
  if (isCallExpression(node) && /^(injectEndpoints|createApi)$/.test(nameOf(node.expression))) {
    const endpoints = memberOf(checker.getTypeAtLocation(node), 'endpoints');
    for (const endpoint of endpoints?.getProperties() ?? []) {
      const definition = endpoint.declarations[0]?.resolve();
      // It puts its reply together by itself.
      if (definition && find('queryFn', definition)) continue;
      const read = memberOf(memberOf(checker.getTypeOfSymbol(endpoint), 'Types'), 'ResultType');
      const filler = definition && find('transformResponse', definition);
      const [signature] = filler ? checker.getTypeAtLocation(filler).getCallSignatures() : [];
      const sent = signature ? checker.getParameterType(signature, 0) : read;
      if (sent) note(['required'], sent);
      if (read) note(['optional', 'others'], read);
    }
  }
  node.forEachChild(readEndpoints);
}

function find(name: string, node: Node): Node | undefined {
  return nameOf(node) === name ? node : node.forEachChild((child) => find(name, child));
}

function nameOf(node: Node): string {
  const { name, text } = node as { name?: Node; text?: string };
  return name ? nameOf(name) : (text ?? '');
}

function memberOf(type: Type | undefined, name: string) {
  return type && checker.getTypeOfPropertyOfType(type.getNonNullableType(), name);
}

function note(kinds: (keyof typeof names)[], reply: Type) {
  for (const part of partsOf(reply)) {
    const key = `${kinds} ${part.id}`;
    if (seen.has(key)) continue;
    seen.add(key);
    if (part.isTypeReference() && isList(part)) {
      for (const one of checker.getTypeArguments(part)) note(kinds, one);
    } else if (part.flags & (TypeFlags.Object | TypeFlags.Intersection)) {
      const values = part.getStringIndexType();
      if (values) note(kinds, values);
      for (const member of part.getProperties()) {
        const type = checker.getTypeOfSymbol(member);
        const mayLack = (member.flags & SymbolFlags.Optional) !== 0;
        const kind = !partsOf(type).some(isList) ? 'others' : mayLack ? 'optional' : 'required';
        if (kinds.includes(kind)) names[kind].add(member.name);
        note(kinds, type);
      }
    }
  }
}

function isList(type: Type) {
  return checker.isArrayType(type) || type.isTupleType();
}

function partsOf(type: Type): readonly Type[] {
  const told = type.getNonNullableType();
  return told.isUnionType() ? told.getTypes() : [told];
}

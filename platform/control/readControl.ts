import type { output, ZodType } from 'zod'
import type { Call } from '../http'
import { refuse } from '../http'

/** The body of a control call; says in one line what is wrong with it. */
export const readControl = <Schema extends ZodType>({ body }: Pick<Call, 'body'>, schema: Schema) => {
  const { success, data, error } = schema.safeParse(body)
  if (success) return data as output<Schema>
  const [issue] = error.issues
  throw refuse(`${issue?.path.join('.') || 'The body'}: ${issue?.message ?? 'is not valid'}`)
}

import type { Persona } from '../personas/persona';
import { renderOperatorPage } from './operatorPage';

const style = `
  button { width: 100%; border: 0; background: none; color: inherit; font: inherit; cursor: pointer }
  .customer { display: flex; gap: var(--space-m); align-items: center; margin-bottom: var(--space-m); padding: var(--space-m); border-radius: 4px; text-align: left; box-shadow: 0 2px 4px #00000040 }
  .customer:hover { background: var(--color-grey5) }
  .initial { flex: none; width: 40px; border-radius: 50%; background: linear-gradient(135deg, var(--color-prioritised), var(--color-blue)); color: var(--color-white); line-height: 40px; text-align: center }
  .about { display: block; margin-top: var(--space-xs); font: var(--text-body3) }
  b { font: var(--text-body2Medium) }
  .cancel { min-height: 44px; color: var(--color-blue); font: var(--text-secondaryButton) }
`;

const toButton = ({ id, fullName, about }: Persona) => `
  <li>
    <button class="customer" name="customer" value="${id}">
      <span class="initial" aria-hidden="true">${fullName[0]}</span>
      <span><b>${fullName}</b> <span class="about">${about}</span></span>
    </button>
  </li>`;

/** The form is sent to the page's own address, whose query contains the app's request. */
export const renderSignInPage = (personas: readonly Persona[]) =>
  renderOperatorPage({
    title: 'Sign in to My Orvo',
    style,
    content: `
      <h1>Who is signing in?</h1>
      <p>Sample customers of an operator that lives on this machine. They need no password.</p>
      <form method="post">
        <ul>${personas.map(toButton).join('')}</ul>
        <button class="cancel">Cancel</button>
      </form>`,
  });

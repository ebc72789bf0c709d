import type { Persona } from '../personas/persona';
import { renderOperatorPage } from './operatorPage';

const style = `
  button { width: 100%; border: 0; font: inherit; color: inherit; cursor: pointer }
  .customer { display: flex; gap: 16px; align-items: center; margin-bottom: 10px; padding: 12px 16px; border-radius: 14px; background: #fff; text-align: left; box-shadow: 0 1px 4px #0001; transition: box-shadow .2s }
  .customer:hover { box-shadow: 0 3px 14px #0003 }
  .initial { flex: none; width: 44px; border-radius: 50%; background: linear-gradient(135deg, #8e2ae6, #000ff5); color: #fff; font-weight: 700; line-height: 44px; text-align: center }
  .about { display: block; font-size: 14px; line-height: 1.35; text-wrap: balance }
  b { color: #000 }
  .cancel { margin-top: 8px; padding: 14px; background: none; color: #000ff5; font-weight: 700 }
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
